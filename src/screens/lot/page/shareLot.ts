import { env } from '../../../config/env';
import { OrvPageLinks } from '../../../config/pageLinks';
import { share } from '../../../platform/share';
import type { Lot } from '../../../types/lot';
import { showToast } from '../../../ui/orv/toasts/showToast';

/** Offers the lot's address to the other apps of the device. */
export async function shareLot(
  { title, meta_slug }: Lot,
  page: string = OrvPageLinks.item,
): Promise<void> {
  const address = `${env.envURL}${page}/${meta_slug}`;
  try {
    await share(`Velmor | ${title} ${address}`);
  } catch (error) {
    showToast({ type: 'error', text1: error instanceof Error ? error.message : String(error) });
  }
}
