/*
 * Takes a promo code, has the services check it for the given lots and reports the extended coupon
 * list to the caller. One state value drives the whole form: typing enables the button, a check
 * ends in refused or accepted, and a changed `triggerReset` frees an accepted form again. The list
 * of coupons belongs to the caller; the form never changes it in place.
 */
import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { validateCoupon } from '../../../../api/orders/checkout';
import type { AppliedCoupon } from '../../../../store/slices/checkout';
import { OrvText } from '../../../../ui/orv/OrvText';
import { QuorButton } from '../../../../ui/quor/QuorButton';
import { QuorTextArea } from '../../../../ui/quor/QuorTextArea';
import { color, fontSize } from '../../../../ui/theme/tokens';
import { useAction } from '../../../../ui/useAction';
import { checkForDesktopWidth } from '../../../../utils/width';

interface CouponFormProps {
  /** What the code must count for. */
  lotIds: string[];
  applicableCoupons?: AppliedCoupon[];
  /** Given all coupons, after another one was accepted. */
  setApplicableCoupons?: (coupons: AppliedCoupon[]) => void;
  /** Each other value lets the form take another code, once that is typed. */
  triggerReset?: unknown;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Only `typing` lets the code be applied, and only `accepted` locks the field. After `refused` or
 * `reset` the old text stays and can be edited, but the button waits for a change, so the same
 * code isn't sent again at once.
 */
type State = 'typing' | 'refused' | 'accepted' | 'reset';

/** Takes a promo code and checks it. */
export function CouponForm(props: CouponFormProps) {
  const { lotIds, applicableCoupons, setApplicableCoupons, triggerReset } = props;
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  const [code, setCode] = useState('');
  const [state, setState] = useState<State>('typing');
  const [lastReset, setLastReset] = useState(triggerReset);
  // Setting state while rendering lets React render again before anything is shown with the old
  // state. `lastReset` must be updated along with it, or the condition would stay true and the
  // rendering would never end.
  if (triggerReset !== lastReset) {
    setLastReset(triggerReset);
    setState('reset');
  }

  const { run: applyPromo, isRunning } = useAction(async () => {
    const { isValid, discounts } = await validateCoupon(lotIds, code);
    // A code that is already in the list is refused even if the services call it valid, so it
    // can't be added twice. With `A` applied, entering `A` again shows the complaint and leaves
    // the list alone.
    if (!isValid || applicableCoupons?.some((coupon) => coupon.code === code)) {
      setState('refused');
      return;
    }
    setState('accepted');
    // Without a list from the caller the code still counts as accepted, but nothing is reported.
    if (!applicableCoupons) return;
    // The value is the amount of the first discount only, and undefined when there is none.
    setApplicableCoupons?.([...applicableCoupons, { code, value: discounts?.[0]?.amount }]);
  });

  return (
    <View style={props.containerStyle}>
      <View style={styles.row}>
        <QuorTextArea
          label={code ? '' : 'Promo Code'}
          value={code}
          onChangeText={(text) => {
            setCode(text);
            setState('typing');
          }}
          isDisabled={isRunning || state === 'accepted'}
          inputContainerStyle={styles.field}
        />
        <View style={isWide ? undefined : styles.wideButton}>
          <QuorButton
            title="Apply"
            accessibilityLabel="Apply Promo Code"
            color="gray"
            shape="rounded"
            size="custom"
            customSizeStyles={styles.button}
            disabled={!code || state !== 'typing'}
            isLoading={isRunning}
            onPress={applyPromo}
          />
        </View>
      </View>
      <OrvText role="alert" style={styles.complaint}>
        {state === 'refused' ? 'The promo code is invalid or expired' : ''}
      </OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flexGrow: 3, flexShrink: 1, height: 64 },
  wideButton: { flexGrow: 1 },
  button: { minWidth: 88, height: 48, paddingHorizontal: 16 },
  complaint: { fontSize: fontSize.small, color: color.lightError2 },
});
