/*
 * Draws the control that watches or unwatches a lot, as a star or as a button with a word. It
 * keeps no state: `isWatched` picks the icon and the label, and a press only calls `toggle`, after
 * which the caller hands in the new value.
 */
import { useWindowDimensions } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { pickLotListStyles } from '../card/LotListStyles';

interface WatchButtonProps {
  isWatched: boolean;
  /**
   * The caller decides the direction, as `useWatchStar` does by asking for `!isWatched`.
   */
  toggle: () => void;
  /** A button with its word, instead of a star on the picture. */
  listView?: boolean;
  testID: string;
}

export function WatchButton({ isWatched, toggle, listView, testID }: WatchButtonProps) {
  const styles = pickLotListStyles(useWindowDimensions().width);
  const { watch, watchText } = translationKeys.singleLot.bid.bidKeys;
  const { removeWatchlist } = translationKeys.buttons.buttonKeys;
  // The accessibility label names what a press will do, so a watched lot reads as one to remove.
  // The visible word stays the same in both states.
  return (
    <OrvTouchableOpacity
      onPress={toggle}
      accessibilityLabel={appI18n.string(isWatched ? removeWatchlist : watchText)}
      testID={testID}
      style={
        listView
          ? [styles.listViewButton, isWatched && styles.listViewButtonSelected]
          : styles.watchListButton
      }
    >
      <OrvIcomoonIcon
        name={isWatched ? 'fluent-icon-star16filled' : 'fluent-icon-star16regular'}
        size={16}
        style={listView ? styles.listViewButtonIcon : styles.watchListIcon}
      />
      {listView && (
        <OrvText style={[CommonTextStyles.body2StrongText, styles.watchListText]}>
          {appI18n.string(watch)}
        </OrvText>
      )}
    </OrvTouchableOpacity>
  );
}
