import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';

/** What the marketplace is called: with offers by form, it is a matter of private sales. */
export function useMarketplaceTitle(): string {
  const isPrivateSales = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  const { fixedPrice, Auctions } = translationKeys;
  return appI18n.string(isPrivateSales ? fixedPrice.title : Auctions.shopModeTitles.marketplace);
}
