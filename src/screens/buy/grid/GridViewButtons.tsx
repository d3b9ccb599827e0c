/*
 * Draws one icon button for each entry of a fixed table and marks the one that matches gridView.
 * It holds no state: a press hands the view to setGridView, and the mark moves only when the
 * parent passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { GridView } from '../../../types/search';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { fontSize, grays } from '../../../ui/theme/tokens';

const { listText, gridText } = translationKeys.Auctions.filter.filterKeys;
const { filters } = OrvDataTextId.buyPage;

/**
 * The order here is the order on the screen. The constant types keep each view narrow enough for
 * setGridView, and the labels are keys that are translated only when drawn.
 */
const views = [
  { view: 'list', icon: 'view-list', label: listText, testID: filters.listView },
  { view: 'grid', icon: 'view-grid', label: gridText, testID: filters.gridView },
] as const;

interface GridViewButtonsProps {
  gridView: GridView;
  setGridView: (view: GridView) => void;
}

/** A button for each way to show the lots. */
export function GridViewButtons({ gridView, setGridView }: GridViewButtonsProps) {
  // With gridView 'grid', the second button is announced as pressed and takes textGray, while the
  // first takes navTextGray.
  return (
    <View style={styles.buttons}>
      {views.map(({ view, icon, label, testID }) => (
        <OrvTouchableOpacity
          key={view}
          onPress={() => setGridView(view)}
          accessibilityLabel={appI18n.string(label)}
          aria-pressed={view === gridView}
          testID={testID}
          style={styles.button}
        >
          <OrvIcomoonIcon
            name={icon}
            size={fontSize.xxLarge}
            color={view === gridView ? grays.textGray : grays.navTextGray}
          />
        </OrvTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
