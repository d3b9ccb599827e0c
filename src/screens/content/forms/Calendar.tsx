/*
 * Shows the hosted calendar form with the title and description of the SEO configuration. Should
 * that have no calendar title, `JotformWrapper` falls back to "Calendar | Velmor".
 */
import { settings } from '../../../config/deployment/settings';
import { SEOPageConfiguration } from '../../../config/seo';
import { JotformWrapper } from './JotformWrapper';

export function Calendar() {
  return (
    <JotformWrapper
      jotformId={settings.hostedForms.calendarFormId}
      pageTitle="Calendar"
      nativeID="calendar"
      helmetTitle={SEOPageConfiguration.calendar?.title}
      helmetDescription={SEOPageConfiguration.calendar?.description}
    />
  );
}
