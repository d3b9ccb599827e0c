/*
 * Offers the download of the statement or invoice that belongs to a movement. The component
 * decides whether there is a link at all, and the press then runs the fetch through the download
 * hook. While that is under way, a loading bar replaces the link, so it can't be pressed again.
 */
import { getBuyerInvoicePDF, getSellerStatementPDF } from '../../../api/orders/documents';
import type { BalanceTransaction } from '../../../types/account';
import { OrvContentLoader } from '../../../ui/orv/loaders/OrvContentLoader';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { useDownload } from '../../../ui/useDownload';
import { transactionStyles as styles } from './transactionStyles';

/** Money received comes with the seller's statement, money paid with the buyer's invoice. */
async function fetchDocument(transaction: BalanceTransaction): Promise<boolean> {
  const { amountChanged = 0, sellerStatementId, invoiceId, auctionId } = transaction;
  // The sign alone picks the document: 120 asks for the seller's statement, while -50, 0 and a
  // missing amount lead to the buyer's invoice.
  if (amountChanged > 0) {
    return sellerStatementId !== '' && getSellerStatementPDF(sellerStatementId, auctionId);
  }
  return invoiceId !== '' && getBuyerInvoicePDF(invoiceId, auctionId);
}

/** Leads to the document behind a movement, under the name of its auction. */
export function TransactionDocument({ transaction }: { transaction: BalanceTransaction }) {
  const { auctionId, invoiceId, sellerStatementId, auctionName } = transaction;
  const { download, isDownloading } = useDownload(() => fetchDocument(transaction));
  // Either id is enough for a link, but the auction id is required, since both requests send it
  // along. The check follows the hook to keep the order of hooks stable.
  if (!auctionId || !(invoiceId || sellerStatementId)) return null;
  if (isDownloading) return <OrvContentLoader pallet="SINGLE_LOADING_BAR" height={20} />;
  return (
    <OrvTouchableOpacity role="link" onPress={download} hitSlop={12}>
      <OrvText numberOfLines={1} style={[CommonTextStyles.underlineText, styles.gray]}>
        {auctionName}
      </OrvText>
    </OrvTouchableOpacity>
  );
}
