/*
 * Gives each page of the site that exists as a ready HTML document a small component. Each one
 * first names the window through useDocumentHead and then leaves the drawing to SiteDocument,
 * which gets the path, a title and a pair of heights.
 */
import { SEOPageConfiguration } from '../../../config/seo';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { isJSON } from '../../../utils/validation';
import { useDocumentHead } from '../useDocumentHead';
import { SiteDocument } from './SiteDocument';

export function About() {
  // Without a configured title this passes undefined, and useDocumentHead then leaves the title of
  // the screen as it is.
  useDocumentHead({ title: SEOPageConfiguration.about?.title });
  return (
    <SiteDocument
      path="/aboutSansMarketplaceAndVault.html"
      title="About"
      heights={[3550, 4000]}
      banner="about"
    />
  );
}

export function Comics() {
  useDocumentHead({ title: 'Comics | Velmor' });
  return <SiteDocument path="/comics.html" title="Comics" heights={[6083, 5062]} />;
}

export function Kelvara() {
  useDocumentHead({ title: 'Kelvara | Velmor' });
  return (
    <SiteDocument path="/kelvara.html" title="Kelvara" heights={[5072, 5844]} banner="about" />
  );
}

export function Velmor100() {
  useDocumentHead({ title: 'Velmor 100 | Velmor' });
  return <SiteDocument path="/insidevelmor100.html" title="Velmor 100" heights={[4400, 4400]} />;
}

export function VelmorApp() {
  useDocumentHead({ title: 'Mobile App' });
  // The flag only chooses between two documents; title and heights are the same for both.
  const { decision } = useDecision(FeatureFlagsEnum.mobileAppLandingPage);
  return (
    <SiteDocument
      path={decision.enabled ? '/velmorappvideo.html' : '/velmorapp.html'}
      title="Mobile App"
      heights={[4000, 4000]}
      onMessage={logMessage}
    />
  );
}

function logMessage(message: string): void {
  // Messages that are not JSON are dropped without a trace.
  if (isJSON(message)) console.log(`WVH: ${message}`);
}

export function Vault() {
  useDocumentHead({ title: SEOPageConfiguration.vault?.title });
  return <SiteDocument path="/vault.html" title="Vault" heights={[2327, 3045]} banner="vault" />;
}
