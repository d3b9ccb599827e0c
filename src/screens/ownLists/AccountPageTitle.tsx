/*
 * Draws a page's title as a heading, in styles from the sheet that the account's pages share; the
 * window width is read on each render, so the heading follows a resize.
 */
import { useWindowDimensions, View } from 'react-native';
import { OrvText } from '../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { AccountLotListStyles } from './AccountLotListStyles';

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** The heading above a list of the account. */
export function AccountPageTitle({ title }: { title: string }) {
  const styles = pickStyles(useWindowDimensions().width);
  return (
    <View style={styles.titleContainer}>
      <OrvText role="heading" style={styles.titleText}>
        {title}
      </OrvText>
    </View>
  );
}
