/*
 * Draws the avatar as a button with the account pop-out beneath it. The parent owns the open
 * state: a press, Escape, lost focus, a press outside and a chosen link all go to onToggle, and
 * the new isOpen comes back to turn the avatar's colours, raise the place and show the menu.
 */
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import type { UserAccountBadges } from '../../../types/user';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { Avatar } from './Avatar';
import { NavButtonStyles } from './NavButtonStyles';
import { Popout } from './Popout';
import { usePopoutKeys } from './usePopoutKeys';

interface AccountButtonProps {
  page: NavPageItem;
  userBadges?: UserAccountBadges;
  isOpen: boolean;
  onToggle: () => void;
}

/** The user's picture, which opens the account menu. */
export function AccountButton({ page, userBadges, isOpen, onToggle }: AccountButtonProps) {
  // The dot needs both the flag and a waiting notification; absent badges count as none.
  const { enabled } = useDecision(FeatureFlagsEnum.notificationBadges).decision;
  // Keys and focus are watched only while the menu is open, so a toggle from them closes it.
  const { button, keys } = usePopoutKeys(isOpen, onToggle);
  return (
    <View style={[styles.place, isOpen && NavButtonStyles.raised]} {...keys}>
      <OrvTouchableOpacity
        ref={button}
        onPress={onToggle}
        accessibilityLabel={page.title}
        ariaState={{ 'aria-expanded': isOpen }}
        testID={page.testId}
      >
        <Avatar
          userAvatarImgPath="none"
          SVGWidth={40}
          SVGHeight={40}
          invertSVGFIll={isOpen}
          hasNotification={enabled && Boolean(userBadges?.hasNotification)}
        />
      </OrvTouchableOpacity>
      <Popout
        dropdownElements={page.dropDown ?? []}
        userBadges={userBadges}
        isSummary
        showPopout={isOpen}
        onClose={onToggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginLeft: 4 } });
