/*
 * Shows the arbitration text, kept as HTML, through HtmlPage.
 */
import { HtmlPage } from './HtmlPage';
import { arbitrationGeneratedHTML } from './html/arbitration';

export function Arbitration() {
  return <HtmlPage title="Arbitration" {...arbitrationGeneratedHTML} />;
}
