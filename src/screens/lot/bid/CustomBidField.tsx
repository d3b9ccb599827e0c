/*
 * Lets the user type a bid of any amount and reports it to the owner through `setCustomBidAmount`.
 * Each change is stripped of currency signs and separators, then passes through the
 * `useTypedAmount` state that feeds the input. Whether the amount is high enough is decided
 * elsewhere; only the resulting `errorMessage` comes back to be shown here.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { useTypedAmount } from '../../../ui/forms/useTypedAmount';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, grays } from '../../../ui/theme/tokens';
import { readTypedAmount } from '../../../utils/money/typedAmount';
import { formatTestId } from '../../../utils/testIds';
import type { BidButtonProps } from './BidButton';
import { bidLabel } from './bidControlStyles';

const { bidKeys } = translationKeys.singleLot.bid;
const { bidInputField } = OrvDataTextId.singleItemPage;

/**
 * "$1,000" becomes "1000". The point and the minus survive, so "-5" isn't quietly turned into a
 * bid of 5.
 */
const keepDigits = (text: string) => text.replace(/[^\d.-]/g, '');

interface CustomBidFieldProps extends BidButtonProps {
  /**
   * Apart from `onSubmit`: when the time is up `BidButton` withholds the submit but leaves the
   * field editable, and only a loading or disabled bidding locks the typing.
   */
  isEditable: boolean;
  /** What the button below does. */
  onSubmit?: () => void;
}

/** The field for an amount of one's own. */
export function CustomBidField(props: CustomBidFieldProps) {
  const { customBidAmount = '', setCustomBidAmount, errorMessage, lotTitle = '' } = props;
  const label = appI18n.string(bidKeys.inputTitle);
  // The hook gets the owner's amount as well as the setter, because the owner can change it too:
  // after an accepted bid the field is empty again. Without a setter, typed amounts are reported
  // to nobody.
  const [typed, setTyped] = useTypedAmount(customBidAmount, (amount) =>
    setCustomBidAmount?.(amount),
  );
  // An empty or missing `errorMessage` counts as no error. Otherwise the same value drives the red
  // border, the invalid mark for screen readers and the alert below the field.
  return (
    <View style={styles.group}>
      <OrvText style={bidLabel}>{`${label}:`}</OrvText>
      <TextInput
        value={typed}
        onChangeText={(text) => setTyped(readTypedAmount(text, keepDigits))}
        onSubmitEditing={props.onSubmit}
        editable={props.isEditable}
        inputMode="decimal"
        placeholder={appI18n.string(translationKeys.singleLot.bidPlaceholder)}
        placeholderTextColor={grays.normal}
        aria-label={label}
        aria-invalid={Boolean(errorMessage)}
        testID={formatTestId(`${bidInputField}-${lotTitle}`)}
        style={[styles.field, Boolean(errorMessage) && styles.fieldInError]}
      />
      <OrvText style={styles.note}>{appI18n.string(bidKeys.placedMaxBids)}</OrvText>
      {errorMessage ? (
        <OrvText role="alert" style={styles.error}>
          {errorMessage}
        </OrvText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginBottom: 4 },
  field: {
    height: 45,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: color.darkBlack,
    backgroundColor: color.white,
    color: color.lightForeground1,
    fontSize: fontSize.xNormal,
  },
  fieldInError: { borderColor: color.lightError2 },
  note: { marginTop: 4, fontSize: fontSize.small, color: color.lightForeground3 },
  error: { marginTop: 4, fontSize: fontSize.small, color: color.lightError2, textAlign: 'left' },
});
