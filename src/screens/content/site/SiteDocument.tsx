import { useWindowDimensions } from 'react-native';
import { env } from '../../../config/env';
import { SEOBannerConfiguration } from '../../../config/seo';
import { WebView } from '../../../platform/webView';
import { checkForDesktopWidth } from '../../../utils/width';
import { OrvSEOAccordion } from '../OrvSEOAccordion';

interface SiteDocumentProps {
  /** From the root of the site. */
  path: string;
  /** What screen readers call the document. */
  title: string;
  /** In points, in narrow and in wide windows. What is longer is cut off. */
  heights: [narrow: number, wide: number];
  /** The page whose block of copy stands below. */
  banner?: 'about' | 'vault';
  onMessage?: (message: string) => void;
}

/** A page of the site that is a document of its own. */
export function SiteDocument({ path, title, heights, banner, onMessage }: SiteDocumentProps) {
  const { width } = useWindowDimensions();
  const [narrow, wide] = heights;
  const copy = banner && SEOBannerConfiguration[banner];
  return (
    <>
      <WebView
        uri={env.envURL + path}
        title={title}
        isOwn
        isStill
        onMessage={onMessage}
        style={{ height: checkForDesktopWidth(width) ? wide : narrow }}
      />
      {copy && (
        <OrvSEOAccordion
          title={copy.title}
          contentHeader={copy.contentHeader}
          contentParagraph={copy.content}
          pageWidth={width}
        />
      )}
    </>
  );
}
