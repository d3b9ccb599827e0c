/*
 * Draws a coupon code as a rounded chip, in capitals however it was typed. With a remove handler a
 * close icon follows the code, and a press hands back the code as it came in, not the capitals on
 * show. The chip keeps no state, so it goes away only when the parent stops rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { color, fontSize, fontWeight } from '../../ui/theme/tokens';

interface CouponChipProps {
  couponCode: string;
  /** Given the code as it was entered. Without it the coupon stays. */
  onRemovePress?: (couponCode: string) => void;
}

/** A coupon that counts. */
export function CouponChip({ couponCode, onRemovePress }: CouponChipProps) {
  // The icon is only 12 wide, so hitSlop adds 16 on each side: 16 + 12 + 16 gives 44 to touch.
  return (
    <View style={styles.chip}>
      <OrvText style={styles.code}>{couponCode.toUpperCase()}</OrvText>
      {onRemovePress ? (
        <OrvTouchableOpacity
          onPress={() => onRemovePress(couponCode)}
          hitSlop={16}
          accessibilityLabel={`${appI18n.string(translationKeys.buttons.buttonKeys.remove)} ${couponCode}`}
        >
          <OrvIcomoonIcon name="close" size={12} color={color.lightSuccess900} />
        </OrvTouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 50,
    backgroundColor: color.lightSuccess100,
  },
  code: {
    fontSize: fontSize.small,
    fontWeight: fontWeight.light,
    letterSpacing: 0.5,
    color: color.lightSuccess900,
  },
});
