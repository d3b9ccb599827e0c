/*
 * Puts together what stands above the movements: title, payout and download buttons, notices,
 * amounts, column names and tabs. It loads neither amounts nor movements but draws what the props
 * tell and passes presses back through callbacks. The CSV download is the exception and runs here
 * through `useDownload`.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getBalanceTransactionsCSV } from '../../../api/orders/documents';
import type { FilterOption } from '../../../config/options';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { KeptRoom } from '../../../frame/KeptRoom';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { BalanceSummary, BalanceWithdrawalStatus } from '../../../types/account';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { useDownload } from '../../../ui/useDownload';
import { checkForDesktopWidth } from '../../../utils/width';
import { AccountFilter } from '../../ownLists/AccountFilter';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { AccountTransactionTableHeader } from './AccountTransactionTableHeader';
import { BalanceAmounts } from './BalanceAmounts';
import { BalanceNotices } from './BalanceNotices';

/**
 * Notices and amounts come separately, each with its own sign that it is awaited or has failed, so
 * that a slow or failed one doesn't hold back the other.
 */
interface AccountBalanceHeaderProps {
  title: string;
  areNoticesAwaited: boolean;
  /**
   * Changes the look of the button and what a press asks for, but doesn't stop the press.
   */
  disableWithdraw: boolean;
  isWithdrawLoading: boolean;
  /** Whether there is something to download, as far as is known. */
  hasTransactions: boolean;
  /**
   * Goes to the notices as it is, and may be missing while the status is awaited.
   */
  isBalanceWithdrawableData?: BalanceWithdrawalStatus;
  balanceAmounts?: BalanceSummary;
  haveAmountsFailed: boolean;
  /** Left out where the list below loads the amounts again. */
  onRetryAmounts?: () => Promise<void>;
  /**
   * Empty where the tabs are switched off.
   */
  filters: FilterOption[];
  /**
   * Undefined if none of the filters has the kind that is being shown.
   */
  activeFilter?: FilterOption;
  filterClick: (filter: FilterOption) => void;
  /** Asks for the payout modal, or with false for none: nothing can be withdrawn. */
  setShowWithdrawModal: (isShown: boolean) => void;
}

/**
 * Picked once as keys. The labels are looked up on drawing, while `errors.csvDownload` goes to
 * `useDownload` as a key.
 */
const { withdraw, withdrawVPayouts, downloadCSV, errors } = translationKeys.Account.balance;

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** Stands above the movements of the balance and scrolls with them. */
export function AccountBalanceHeader(props: AccountBalanceHeaderProps) {
  // Both come from the parent, which counts a failed load as having movements: the download stays
  // possible when nobody knows whether the list is empty.
  const { disableWithdraw, hasTransactions } = props;
  const { width } = useWindowDimensions();
  const sheet = pickStyles(width);
  // Chooses between two labels for the payout button; what the button does is the same with
  // either.
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  const { download, isDownloading } = useDownload(getBalanceTransactionsCSV, errors.csvDownload);
  // The two buttons are blocked in different ways. Without movements the download is disabled,
  // whereas a blocked payout button can still be pressed and then calls
  // `setShowWithdrawModal(false)`, so no modal opens. On narrow screens the download shows just
  // its icon, which is why its name is also given as `accessibilityLabel`.
  return (
    <>
      <View style={sheet.titleContainer}>
        <OrvText role="heading" style={sheet.titleText}>
          {props.title}
        </OrvText>
        <View style={styles.buttons}>
          <OrvButton
            title={appI18n.string(showsPayouts ? withdrawVPayouts : withdraw)}
            pallet={disableWithdraw ? 'white-round-disable' : 'white-round'}
            showIcon
            customIcon={<OrvIcomoonIcon name="fluent-icon-arrow-forward16filled" size={16} />}
            isLoading={props.isWithdrawLoading}
            styles={styles.button}
            onPress={() => props.setShowWithdrawModal(!disableWithdraw)}
          />
          <OrvButton
            title={checkForDesktopWidth(width) ? appI18n.string(downloadCSV) : ''}
            accessibilityLabel={appI18n.string(downloadCSV)}
            pallet="white-round"
            showIcon
            customIcon={<OrvIcomoonIcon name="fluent-icon-arrow-download16filled" size={16} />}
            isLoading={isDownloading}
            isDisabled={!hasTransactions}
            styles={styles.button}
            onPress={download}
          />
        </View>
      </View>
      {/* Most people have none. */}
      <KeptRoom name="balance-notices" isLoading={props.areNoticesAwaited} usualHeight={0}>
        <BalanceNotices status={props.isBalanceWithdrawableData} />
      </KeptRoom>
      <BalanceAmounts
        amounts={props.balanceAmounts}
        hasFailed={props.haveAmountsFailed}
        onRetry={props.onRetryAmounts}
      />
      <AccountTransactionTableHeader />
      <AccountFilter
        filters={props.filters}
        activeFilter={props.activeFilter}
        filterClick={props.filterClick}
      />
    </>
  );
}

/**
 * `flexShrink` lets the pair of buttons give way when the title needs the width, as a row doesn't
 * shrink by default in React Native.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexShrink: 1, gap: 8 },
  button: { gap: 6, minHeight: 44, paddingHorizontal: 14, marginVertical: 0 },
});
