/*
 * Shows a fixed page of ready-made HTML under a thank-you title; it takes no props and keeps no
 * state.
 */
import { HtmlPage } from './HtmlPage';
import { sellSubmissionSuccessHTML } from './html/sellSubmissionSuccess';

export function SellSubmissionSuccess() {
  // The spread stands after the title, so a title inside the content object would replace the one
  // given here.
  return <HtmlPage title="Thank You" {...sellSubmissionSuccessHTML} />;
}
