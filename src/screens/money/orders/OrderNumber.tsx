/*
 * Makes the number a link with two ways to the document: an order with a pdfUrl opens that
 * address, and one without it has the PDF fetched by invoice number through useDownload.
 */
import { StyleSheet } from 'react-native';
import { getInvoicePDF } from '../../../api/orders/documents';
import type { AccountOrder } from '../../../types/account';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { useDownload } from '../../../ui/useDownload';

/** An order's number, which leads to its invoice. */
export function OrderNumber({ order }: { order: AccountOrder }) {
  // The default keeps String from turning an undefined number into the text 'undefined'.
  // GoToURL(pdfUrl) below just returns a handler, so nothing opens during a render.
  const { invoiceNumber = '', pdfUrl } = order;
  const { download, isDownloading } = useDownload(() => getInvoicePDF(String(invoiceNumber)));
  return (
    <OrvTouchableOpacity
      role="link"
      onPress={pdfUrl ? GoToURL(pdfUrl) : download}
      accessibilityState={{ busy: isDownloading }}
      hitSlop={12}
      style={isDownloading && styles.busy}
    >
      <OrvText numberOfLines={1} style={[CommonTextStyles.underlineText, styles.number]}>
        {invoiceNumber}
      </OrvText>
    </OrvTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  number: { fontSize: fontSize.medium, color: color.lightForeground3 },
  busy: { opacity: 0.4 },
});
