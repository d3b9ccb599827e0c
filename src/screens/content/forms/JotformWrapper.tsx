/*
 * Gives the form pages their common frame: document head, hosted form and an optional text
 * accordion below. The query handed to `HostedForm` is put together from the fields the page
 * supplies, the parameters of the route and whether the visitor is a guest. The props are all
 * strings or numbers, so `memo` can skip a render when a parent builds an equal query again.
 */
import { useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { completeFormQuery } from '../../../utils/formQuery';
import { OrvSEOAccordion } from '../OrvSEOAccordion';
import { useDocumentHead } from '../useDocumentHead';
import { HostedForm } from './HostedForm';

export interface JotformWrapperProps {
  /** The form at the form service. */
  jotformId: string | number;
  /** What screen readers call the form. */
  pageTitle: string;
  /**
   * Goes onto the view around the form, which makes it the element's id in browsers.
   */
  nativeID: string;
  /** Fields that the page fills in, from `toFormQuery`. */
  additionalParams?: string;
  scrolling?: string;
  helmetTitle?: string;
  helmetDescription?: string;
  seoTitle?: string;
  seoContentHeader?: string;
  seoContentParagraph?: string;
}

const VIEWPORT = 'width=device-width, initial-scale=1, maximum-scale=1';

/** A page that shows a form of the form service. Its address can fill in further fields. */
export const JotformWrapper = memo(function JotformWrapper(props: JotformWrapperProps) {
  const { jotformId, pageTitle, nativeID, additionalParams = '', scrolling = 'auto' } = props;
  // The default applies only to `undefined`: a page titled "Payout Request Form" gets "Payout
  // Request Form | Velmor", while an empty `helmetTitle` would stay empty.
  const { helmetTitle = `${pageTitle} | Velmor`, helmetDescription } = props;
  const { seoTitle, seoContentHeader, seoContentParagraph } = props;
  const { isLoggedIn } = useIsSessionActive();
  // `page` and `fragment` are taken out so that they don't reach the form as fields; every other
  // route parameter is passed on in `address`. A route without parameters yields an empty object.
  const { page, fragment, ...address } = (useRoute().params ?? {}) as Record<string, unknown>;
  useDocumentHead({ title: helmetTitle, description: helmetDescription, viewport: VIEWPORT });
  // The accordion needs all three of its texts; if one is missing or empty, none of it is shown.
  return (
    <>
      <View nativeID={nativeID} style={styles.form}>
        <HostedForm
          formId={String(jotformId)}
          title={pageTitle}
          query={completeFormQuery(additionalParams, { address, isGuest: !isLoggedIn })}
          scrolling={scrolling}
        />
      </View>
      {seoTitle && seoContentHeader && seoContentParagraph ? (
        <OrvSEOAccordion
          title={seoTitle}
          contentHeader={seoContentHeader}
          contentParagraph={seoContentParagraph}
        />
      ) : null}
    </>
  );
});

/**
 * The form takes the full width and grows into whatever height its container has left.
 */
const styles = StyleSheet.create({ form: { width: '100%', flexGrow: 1 } });
