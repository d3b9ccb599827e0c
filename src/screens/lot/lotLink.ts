import { RootScreens } from '../../config/routes';
import { type InAppLink, pushTo } from '../../ui/orv/useInAppLink';

/** Leads to the page of an auction lot or of a marketplace item. */
export function lotLink(slug: string | undefined, isFixedPrice = false): InAppLink {
  return pushTo(isFixedPrice ? RootScreens.fixedPriceItem : RootScreens.item, { id: slug });
}
