import { useMemo } from 'react';
import { FeatureFlagsEnum } from './featureFlag';

export interface DecisionResult {
  decision: {
    userContext: { id: null };
    enabled: boolean;
    variationKey: string;
    ruleKey: string;
    flagKey: string;
    variables: Record<string, unknown>;
    reasons: string[];
  };
  clientReady: true;
  didTimeout: false;
}

/** What is not ready for everybody yet. Every other key is on. */
const SWITCHED_OFF = new Set<string>([
  FeatureFlagsEnum.payWithCrypto,
  FeatureFlagsEnum.payWithBalance,
  FeatureFlagsEnum.couponsBuyNow,
  FeatureFlagsEnum.shopWithoutRedux,
  FeatureFlagsEnum.notificationBadges,
  FeatureFlagsEnum.homepageUnder1K,
  FeatureFlagsEnum.viewCountPastDay,
  FeatureFlagsEnum.trendingLotBadge,
]);

const VARIABLES: Record<string, Record<string, unknown>> = {
  // Banners named here open their link outside the app.
  [FeatureFlagsEnum.newTabBanners]: { bannerNames: { 'Velmor Vault': true } },
  [FeatureFlagsEnum.queryCache]: { AccountLotPages: true, HomePageLots: true, FixedPrice: true },
};

/** The app's own decision for a key, without asking anybody. */
export function decide(key: string): DecisionResult {
  return {
    decision: {
      userContext: { id: null },
      enabled: !SWITCHED_OFF.has(key),
      variationKey: key,
      ruleKey: key,
      flagKey: key,
      variables: VARIABLES[key] ?? {},
      reasons: [],
    },
    clientReady: true,
    didTimeout: false,
  };
}

export default function useDecision(key: string): DecisionResult {
  return useMemo(() => decide(key), [key]);
}
