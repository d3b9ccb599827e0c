/*
 * Renders one balance movement in either of two layouts, chosen by the measured width of the row.
 * Date, kind, signed change and closing balance are worked out once at the top, so that the card
 * and the table row show the same values. The description and the document link come from two
 * child components, which get the whole transaction. In the wide layout the order and the flex of
 * the cells have to match the column titles of the table header.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { BalanceTransaction } from '../../../types/account';
import { OrvText } from '../../../ui/orv/OrvText';
import { convertOperationType } from '../../../utils/account/balanceOperations';
import {
  CENTS,
  convertNumberToDebitOrCredit,
  formatKnownAmount,
} from '../../../utils/money/currency';
import { capitalizeFirstLetter } from '../../../utils/text';
import { getLocalDate } from '../../../utils/time';
import { checkForDesktopWidth } from '../../../utils/width';
import { useRowWidth } from '../../ownLists/useRowWidth';
import { LabelledValue } from '../LabelledValue';
import { TransactionDescription } from './TransactionDescription';
import { TransactionDocument } from './TransactionDocument';
import { transactionStyles as styles } from './transactionStyles';

const { amount, endingBalance } = translationKeys.Account.userTransaction;

/** One movement of the balance: a row of the table, or a card in narrow windows. */
export const AccountTransactionRow = memo(function AccountTransactionRow({
  transaction,
}: {
  transaction: BalanceTransaction;
}) {
  // Read before the early return for cards, since hooks have to run in the same order on every
  // render.
  const isWide = checkForDesktopWidth(useRowWidth());
  const { timestamp, operationType, amountChanged, currentBalance } = transaction;
  const date = getLocalDate(timestamp);
  const kind = capitalizeFirstLetter(convertOperationType(operationType));
  // A missing amount stays undefined and leaves its place without text, while a real zero is still
  // converted and shown.
  const change =
    amountChanged === undefined ? undefined : convertNumberToDebitOrCredit(amountChanged, CENTS);
  // Only amounts above zero count as credit: 25 gets the credit colour, while -25 and 0 get the
  // debit one. A missing amount is taken as 0 here, which matters little as there is no text to
  // colour.
  const changeStyle = (amountChanged ?? 0) > 0 ? styles.credit : styles.debit;
  const balance = formatKnownAmount(currentBalance, CENTS);

  // The card labels the change and the balance itself, because narrow windows have no row of
  // titles above.
  if (!isWide) {
    return (
      <View style={styles.card}>
        <OrvText style={styles.gray}>{`${date} • ${kind}`}</OrvText>
        <TransactionDescription transaction={transaction} textStyles={styles.bold} />
        <TransactionDocument transaction={transaction} />
        <View style={styles.columns}>
          <LabelledValue label={appI18n.string(amount)} valueStyles={changeStyle}>
            {change}
          </LabelledValue>
          <LabelledValue label={appI18n.string(endingBalance)}>{balance}</LabelledValue>
        </View>
      </View>
    );
  }
  // Five columns in the order date, description, kind, change, balance. The second has flex 3 and
  // the others flex 1, so it takes three sevenths of the width that the gaps leave.
  return (
    <View style={styles.row}>
      <OrvText style={[styles.cell, styles.gray]}>{date}</OrvText>
      <View style={styles.wideCell}>
        <TransactionDescription transaction={transaction} textStyles={styles.text} />
        <TransactionDocument transaction={transaction} />
      </View>
      <OrvText numberOfLines={1} style={styles.cell}>
        {kind}
      </OrvText>
      <OrvText numberOfLines={1} style={[styles.cell, changeStyle]}>
        {change}
      </OrvText>
      <OrvText numberOfLines={1} style={styles.cell}>
        {balance}
      </OrvText>
    </View>
  );
});
