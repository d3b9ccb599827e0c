/*
 * Shows the hosted form for a higher bidding limit, under the document title "Bidding Limit
 * Request Form | Velmor".
 */
import { settings } from '../../../config/deployment/settings';
import { JotformWrapper } from './JotformWrapper';

export function CreditLimitIncreaseRequest() {
  return (
    <JotformWrapper
      jotformId={settings.hostedForms.bidLimitRequestFormId}
      pageTitle="Bidding Limit Request Form"
      nativeID="bidding-limit-increase-request"
    />
  );
}
