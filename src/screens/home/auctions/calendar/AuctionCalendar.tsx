import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { AuctionListPage } from './AuctionListPage';

const { calendarHeading } = translationKeys.Auctions.calendar.auctionCalendarPage;

/** Which auctions run, which come next, and which are over. */
export default function AuctionCalendar() {
  return <AuctionListPage page="auctionCalendar" title={appI18n.string(calendarHeading)} />;
}
