import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { AuctionListPage } from './AuctionListPage';

const { calendarHeading } = translationKeys.Auctions.calendar.auctionCalendarPage;

/** Which auctions run, which come next, and which are over. */
export default function AuctionCalendar() {
  return <AuctionListPage page="auctionCalendar" title={appI18n.string(calendarHeading)} />;
}
