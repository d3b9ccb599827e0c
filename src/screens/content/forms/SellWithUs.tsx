/*
 * Shows the hosted selling form without asking for a session or loading anything. Head texts come
 * from one SEO configuration, and the texts of the accordion below the form from another. Either
 * may lack its `sell` entry: the title then falls back to "Sell with Us | Velmor", and the
 * accordion is left out.
 */
import { settings } from '../../../config/deployment/settings';
import { SEOBannerConfiguration, SEOPageConfiguration } from '../../../config/seo';
import { JotformWrapper } from './JotformWrapper';

/** The invitation to sell, for everybody. */
export function SellWithUs() {
  const { sell: page } = SEOPageConfiguration;
  const { sell: banner } = SEOBannerConfiguration;
  return (
    <JotformWrapper
      jotformId={settings.hostedForms.sellWithUsFormId}
      pageTitle="Sell with Us"
      nativeID="sell-with-us"
      helmetTitle={page?.title}
      helmetDescription={page?.description}
      seoTitle={banner?.title}
      seoContentHeader={banner?.contentHeader}
      seoContentParagraph={banner?.content}
    />
  );
}
