/*
 * Shows the questions and answers, kept as HTML, through HtmlPage.
 */
import { HtmlPage } from './HtmlPage';
import { faqPageGeneratedHTML } from './html/faq';

export function FrequentlyAskedQuestions() {
  return <HtmlPage title="FAQ" {...faqPageGeneratedHTML} />;
}
