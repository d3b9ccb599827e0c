/*
 * Stands in for the bank section's introduction once an account is linked, with a badge, an edit
 * button and a note on payment time. The button just calls back; the parent opens the form for
 * linking.
 */
import { View } from 'react-native';
import { appI18n } from '../../../../../i18n/i18n';
import { translationKeys } from '../../../../../i18n/laterTexts';
import { OrvStatusBadge } from '../../../../../ui/orv/info/OrvStatusBadge';
import { OrvText } from '../../../../../ui/orv/OrvText';
import { EditButton } from '../../../../paying/EditButton';
import { paymentStyles } from '../../../../paying/paymentStyles';

/** Says that a bank account is linked. */
export function ACHCardPreview({ editACH }: { editACH: () => void }) {
  // Nothing of the account is passed in, so linking another one looks the same here.
  return (
    <View style={paymentStyles.body}>
      <View style={paymentStyles.row}>
        <OrvStatusBadge
          mainText="Account Linked"
          status=""
          delimiter=" "
          icon="Checkmark-Circle-1"
        />
        <EditButton onPress={editACH} />
      </View>
      <OrvText style={paymentStyles.note}>
        {appI18n.string(translationKeys.checkout.payment.debit.ACHPaymentTime)}
      </OrvText>
    </View>
  );
}
