import { OrvLotMetaDataMapping } from '../config/pageConfiguration';

export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

const labels: Record<string, string | undefined> = OrvLotMetaDataMapping;

/** The label of a lot detail, where it has one of its own. */
export function checkForTitleChangeForMetaData(detailKey: string): string {
  return labels[detailKey] ?? detailKey;
}
