/*
 * Shows the page about the experts, kept as HTML, through HtmlPage.
 */
import { HtmlPage } from './HtmlPage';
import { meetOurExpertsPageGeneratedHTML } from './html/meetOurExperts';

export function MeetOurExperts() {
  return <HtmlPage title="Meet Our Experts" {...meetOurExpertsPageGeneratedHTML} />;
}
