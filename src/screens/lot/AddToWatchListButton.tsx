/*
 * Draws a wide button for the watch list and, if asked, a smaller one for sharing beside it. It
 * keeps no state: the parent says whether the lot is on the list, supplies the actions, and has to
 * pass new props before a press shows any change.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../ui/orv/OrvButton';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { color, fontSize } from '../../ui/theme/tokens';

interface AddToWatchListButtonProps {
  addToWatchList?: () => void;
  /**
   * Runs in place of `addToWatchList` while `watchlistAdded` is true. If the one that is due is
   * missing, a press does nothing.
   */
  removeFromWatchlist?: () => void;
  watchlistAdded?: boolean;
  /**
   * Both the visible title and the accessibility label. It doesn't follow `watchlistAdded` by
   * itself, so the parent changes the two together.
   */
  addToWatchText?: string;
  testIDForWatchListButton?: string;
  /** Draws it only together with `onShare`. */
  showShareButton?: boolean;
  onShare?: () => void;
  /**
   * Comes after the row's own style and so wins where both set the same value.
   */
  styles?: StyleProp<ViewStyle>;
}

/** Puts a lot on the watch list or takes it off, and shares it. */
export const AddToWatchListButton = memo(function AddToWatchListButton(
  props: AddToWatchListButtonProps,
) {
  const { addToWatchList, removeFromWatchlist, watchlistAdded, addToWatchText, onShare } = props;
  return (
    <View style={[styles.row, props.styles]}>
      <OrvButton
        pallet="white"
        title={addToWatchText}
        onPress={() => (watchlistAdded ? removeFromWatchlist : addToWatchList)?.()}
        accessibilityLabel={addToWatchText}
        testID={props.testIDForWatchListButton}
        styles={styles.watch}
      />
      {props.showShareButton && onShare ? (
        <OrvTouchableOpacity
          onPress={() => onShare()}
          accessibilityLabel={appI18n.string(translationKeys.accessibility.share)}
          style={styles.share}
        >
          <OrvIcomoonIcon name="share-outline" size={fontSize.xNormal} color={color.black} />
        </OrvTouchableOpacity>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch', width: '100%' },
  watch: { flex: 1, width: 'auto', maxWidth: '100%' },
  share: {
    justifyContent: 'center',
    marginVertical: 5,
    marginLeft: 8,
    padding: 15,
    borderWidth: 2,
    borderColor: color.black,
    borderRadius: 2,
  },
});
