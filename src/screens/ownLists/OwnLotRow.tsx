import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { OrvButton, type OrvButtonProps } from '../../ui/orv/OrvButton';
import { pickLotListStyles } from '../lot/card/LotListStyles';
import { useRowWidth } from './useRowWidth';

interface OwnLotRowProps {
  testID: string;
  ref?: Ref<View>;
  /** The picture, and beside it what there is to tell. */
  children: ReactNode;
  /** One or two `RowButton`s, of which the first matters most. */
  buttons: ReactNode;
  /** Stands below the buttons. */
  link?: ReactNode;
}

/** A row of the user's own lists: a lot, a listing, an offer or a purchase, and what to do with it. */
export function OwnLotRow({ testID, ref, children, buttons, link }: OwnLotRowProps) {
  const styles = pickLotListStyles(useRowWidth());
  return (
    <View ref={ref} style={styles.accountLotStyle} testID={testID}>
      <View style={styles.lotGridView}>
        <View style={styles.cardGrid}>{children}</View>
        <View style={styles.quorButtonContainer}>
          <View style={styles.newButtonRow}>{buttons}</View>
          {link}
        </View>
      </View>
    </View>
  );
}

/** Takes its share of the room that the row has for buttons. */
export function RowButton(props: Omit<OrvButtonProps, 'styles'>) {
  return <OrvButton {...props} styles={pickLotListStyles(useRowWidth()).newButtonStyles} />;
}
