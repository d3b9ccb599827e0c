/*
 * Shows up to two notices about money that is held back: one for a missing tax form, one for
 * unpaid invoices. The two conditions are independent, so both cards can stand together. Nothing
 * appears while the status is unknown or the flag for the newer balance is off. The first card
 * opens a web page, the second a screen of the app.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import { AccountScreensEnums } from '../../../config/routes';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { BalanceWithdrawalStatus } from '../../../types/account';
import { OrvNotificationCard } from '../../../ui/orv/info/OrvNotificationCard';
import { GoToURL } from '../../../ui/urlOpener';

const { errors } = translationKeys.Account.balance;
const { submitForm, completeOrder } = translationKeys.ActionItems;
/**
 * The handler depends on nothing from the component, so it is made once and stays the same between
 * renders.
 */
const openTaxForm = GoToURL(OrvPageLinks.sellerTinForm);

/** Tells why some of the money can't be had yet, and what to do about it. */
export function BalanceNotices({ status }: { status?: BalanceWithdrawalStatus }) {
  const navigation = useNavigation();
  const hasNotices = useDecision(FeatureFlagsEnum.balanceV2).decision.enabled;
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  // Comes after the hooks, which have to run on every render even if there is nothing to tell.
  if (!hasNotices || !status) return null;

  const openPurchases = () => {
    const params = { pageName: AccountScreensEnums.purchases };
    // A push adds a new screen even if the account page is already open, so going back returns to
    // the balance.
    navigation.dispatch(StackActions.push(PageNames.account, params));
  };
  // The payout flag changes the wording of the invoice notice alone. Its condition and its button
  // stay the same, and so does the whole tax notice.
  const [title, explanation] = showsPayouts
    ? [errors.blockedWithdrawalVPayouts, errors.blockedWithdrawalExplainVPayouts]
    : [errors.blockedWithdrawal, errors.blockedWithdrawalExplain];
  return (
    <>
      {status.requiresVerifiedTin ? (
        <OrvNotificationCard
          title={appI18n.string(errors.blockedFunds)}
          descriptionText={appI18n.string(errors.blockedFundsExplain)}
          buttonTitle={appI18n.string(submitForm)}
          onButtonPress={openTaxForm}
        />
      ) : null}
      {status.hasUnpaidInvoices ? (
        <OrvNotificationCard
          title={appI18n.string(title)}
          descriptionText={appI18n.string(explanation)}
          buttonTitle={appI18n.string(completeOrder)}
          onButtonPress={openPurchases}
        />
      ) : null}
    </>
  );
}
