/*
 * Renders the row of column titles above the balance movements, or nothing where the row is too
 * narrow for a table. The width test is the same as that of the rows, so titles and table rows
 * appear together. A flag swaps two of the titles for their payout wording without changing the
 * order or the number of columns.
 */
import { View } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { checkForDesktopWidth } from '../../../utils/width';
import { useRowWidth } from '../../ownLists/useRowWidth';
import { transactionStyles as styles } from './transactionStyles';

const {
  date,
  description,
  category,
  categoryVPayouts,
  amount,
  endingBalance,
  endingBalanceVPayouts,
} = translationKeys.Account.userTransaction;

/** The titles of the table's columns, of which the second is the widest. */
export function getTransactionValuesForHeader(showsPayouts = false): string[] {
  // The order is a contract with the cells of the transaction row. The translated titles also
  // serve as React keys in the header, so they have to differ from one another.
  return [
    date,
    description,
    showsPayouts ? categoryVPayouts : category,
    amount,
    showsPayouts ? endingBalanceVPayouts : endingBalance,
  ].map((key) => appI18n.string(key));
}

/** In narrow windows the movements are cards, which need no titles above them. */
export function AccountTransactionTableHeader() {
  const isWide = checkForDesktopWidth(useRowWidth());
  // Asked before the early return, so that the number of hooks stays the same when the width
  // changes.
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  if (!isWide) return null;
  return (
    <View style={styles.row}>
      {getTransactionValuesForHeader(showsPayouts).map((title, index) => (
        <OrvText key={title} style={[styles.cell, styles.title, index === 1 && styles.wideCell]}>
          {title}
        </OrvText>
      ))}
    </View>
  );
}
