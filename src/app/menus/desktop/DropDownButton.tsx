/*
 * Draws a titled entry with a chevron, whose press opens a pop-out beneath it. The open state
 * lives with the parent: a press, Escape, lost focus, a press outside and a chosen link all call
 * onToggle, and the next render gets the new isOpen.
 */
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import type { UserAccountBadges } from '../../../types/user';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color, v2ColorSystem } from '../../../ui/theme/tokens';
import { formatTestId } from '../../../utils/testIds';
import { ChevronSVG } from '../icons/ChevronSVG';
import { CurrentPageMark } from './CurrentPageMark';
import { NavButtonStyles } from './NavButtonStyles';
import { Popout } from './Popout';
import { usePopoutKeys } from './usePopoutKeys';

interface DropDownButtonProps {
  page: NavPageItem;
  userBadges?: UserAccountBadges;
  isCurrent: boolean;
  isOpen: boolean;
  onToggle: () => void;
}

export function DropDownButton(props: DropDownButtonProps) {
  const { page, userBadges, isCurrent, isOpen, onToggle } = props;
  // Title and chevron change colour for either reason, while the background follows isOpen and the
  // bar beneath follows isCurrent. The closed entry of the current page thus has the active title
  // and the bar, but no background.
  const isActive = isCurrent || isOpen;
  // Once closed, keys is undefined and nothing is watched, so Escape can't toggle the pop-out open
  // again.
  const { button, keys } = usePopoutKeys(isOpen, onToggle);
  return (
    <View style={[NavButtonStyles.place, isOpen && NavButtonStyles.raised]} {...keys}>
      <OrvTouchableOpacity
        ref={button}
        testID={formatTestId(page.testId ?? '')}
        onPress={onToggle}
        ariaState={{ 'aria-expanded': isOpen }}
        style={[NavButtonStyles.control, isOpen && NavButtonStyles.open]}
      >
        <OrvText style={[NavButtonStyles.title, isActive && NavButtonStyles.activeTitle]}>
          {page.title}
        </OrvText>
        <View style={styles.chevron}>
          <ChevronSVG
            SVGFill={isActive ? v2ColorSystem.black[50] : color.lightForeground3}
            SVGWidth={14}
            SVGHeight={14}
          />
        </View>
      </OrvTouchableOpacity>
      {isCurrent && <CurrentPageMark />}
      <Popout
        dropdownElements={page.dropDown ?? []}
        userBadges={userBadges}
        showPopout={isOpen}
        onClose={onToggle}
      />
    </View>
  );
}

/**
 * The 14 by 14 chevron sits centred in a 16 by 16 box, with 1 free on each side.
 */
const styles = StyleSheet.create({
  chevron: {
    width: 16,
    height: 16,
    marginLeft: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
