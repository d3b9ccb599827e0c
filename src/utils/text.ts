import { OrvLotMetaDataMapping } from '../config/pageConfiguration';

export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** "PAYMENT error" becomes "Payment Error". */
export function titleCaseFormat(text: string): string {
  return text.toLowerCase().split(' ').map(capitalizeFirstLetter).join(' ');
}

const labels: Record<string, string | undefined> = OrvLotMetaDataMapping;

/** The label of a lot detail, where it has one of its own. */
export function checkForTitleChangeForMetaData(detailKey: string): string {
  return labels[detailKey] ?? detailKey;
}
