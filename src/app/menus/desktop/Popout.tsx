/*
 * Shows the entries of a menu in a box beneath its button, or nothing while showPopout is false.
 * Entries first pass the filter for the wide bar and the saved-search flag, then each becomes a
 * PopoutItem. A press outside and a chosen link both call onClose; the open state itself is the
 * parent's.
 */
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { UserAccountBadges } from '../../../types/user';
import { OutsidePress } from '../../../ui/orv/info/OutsidePress';
import { color, fixedZIndexes } from '../../../ui/theme/tokens';
import { PopoutItem } from './PopoutItem';

interface PopoutProps {
  dropdownElements: NavPageItem[];
  userBadges?: UserAccountBadges;
  /** The account's pop-out, whose button is the last one of the bar. */
  isSummary?: boolean;
  showPopout: boolean;
  onClose: () => void;
}

/** The menu under a button of the wide bar. */
export function Popout(props: PopoutProps) {
  const { dropdownElements, userBadges, isSummary, showPopout, onClose } = props;
  // Hooks have to run in the same order in each render, so this one stands before the early
  // return.
  const { enabled: canSaveSearches } = useDecision(FeatureFlagsEnum.saveSearch).decision;
  if (!showPopout) return null;

  // The entry is recognised by its translated title, so the menu table has to use the same text.
  const savedSearches = appI18n.string(translationKeys.Account.summary.userLots.savedSearch);
  // filter makes a new array, so the pop below can't shorten the page's own dropDown.
  const shown = dropdownElements.filter(
    ({ title, hideOnDesktop }) => !hideOnDesktop && (canSaveSearches || title !== savedSearches),
  );
  // A line at the end would divide nothing.
  if (shown.at(-1)?.title === 'divider') shown.pop();
  return (
    <>
      <OutsidePress onPress={onClose} />
      <View style={[styles.box, isSummary ? styles.atRight : styles.centred]}>
        {shown.map((element, index) => (
          <PopoutItem
            // Dividers have nothing else to tell them apart.
            key={`${element.testId}-${element.title}-${index}`}
            element={element}
            userBadges={userBadges}
            onChoose={onClose}
          />
        ))}
      </View>
    </>
  );
}

/**
 * Half of it pulls the centred box left: 280 / 2 = 140, so its middle lies at 32% of the entry's
 * width.
 */
const WIDTH = 280;

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: '100%',
    width: WIDTH,
    marginTop: 4,
    paddingTop: 8,
    paddingBottom: 16,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: color.lightStroke2,
    borderRadius: 12,
    backgroundColor: color.lightBackground1,
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.12)',
    overflow: 'hidden',
    zIndex: fixedZIndexes.popout,
  },
  atRight: { right: 0 },
  centred: { left: '32%', marginLeft: -WIDTH / 2 },
});
