/*
 * Shows the list of auctions under the page name `auctionResults`, which starts its filters with
 * `Completed` ticked. A note on older results goes with it until the flag
 * `removeLegacySiteReferences` is on.
 */
import { VELMOR_PRODUCTION_URL } from '../../../../config/pageLinks';
import { FeatureFlagsEnum } from '../../../../flags/featureFlag';
import useDecision from '../../../../flags/useDecision';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { OrvTextWithMultipleLinks } from '../../../../ui/orv/sentences/OrvTextWithMultipleLinks';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import { AuctionListPage } from './AuctionListPage';

const texts = translationKeys.Auctions.results.auctionResults;

/** What earlier auctions brought. */
export default function AuctionResults() {
  // With the flag on, `note` becomes `false`, which React draws as nothing.
  const isOldSiteGone = useDecision(FeatureFlagsEnum.removeLegacySiteReferences).decision.enabled;
  return (
    <AuctionListPage
      page="auctionResults"
      title={appI18n.string(texts.resultsHeading)}
      note={!isOldSiteGone && <OlderResults />}
    />
  );
}

/** Auctions that were held before this site are still on the former one. */
function OlderResults() {
  // Held once and used twice, in the sentence and as the text of the link, so that the two stay
  // equal in each language.
  const text = appI18n.string(texts.previousAuctionResults);
  const link = `${VELMOR_PRODUCTION_URL}/past-results`;
  return (
    <OrvTextWithMultipleLinks
      sentence={`${appI18n.string(texts.priorAuctionHelperText)} ${text}.`}
      splitSentence={[{ text, linkData: { link, useAnchor: true } }]}
      textStyles={CommonTextStyles.body2Text}
    />
  );
}
