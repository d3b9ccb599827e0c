import { env } from '../../../config/env';
import { OrvPageLinks } from '../../../config/pageLinks';
import { share } from '../../../platform/share';
import type { Lot } from '../../../types/lot';
import { showToast } from '../../../ui/orv/toasts/showToast';

/** Offers the lot's address to other apps, or copies it where nothing can be offered. */
export async function shareLot(
  { title, meta_slug }: Lot,
  page: string = OrvPageLinks.item,
): Promise<void> {
  const address = `${env.envURL}${page}/${meta_slug}`;
  try {
    const outcome = await share(['Velmor |', title, address].filter(Boolean).join(' '));
    if (outcome === 'copied') showToast({ type: 'success', text1: 'Link copied' });
  } catch (error) {
    showToast({ type: 'error', text1: error instanceof Error ? error.message : String(error) });
  }
}
