/*
 * Shows the hosted contact form; the wrapper derives the document title "Contact Us | Velmor" from
 * `pageTitle`.
 */
import { settings } from '../../../config/deployment/settings';
import { JotformWrapper } from './JotformWrapper';

export function ContactUs() {
  return (
    <JotformWrapper
      jotformId={settings.hostedForms.contactUsFormId}
      pageTitle="Contact Us"
      nativeID="contact-us"
    />
  );
}
