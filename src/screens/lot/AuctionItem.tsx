import { useParams } from '../../ui/useParams';
import { LotPage } from './page/LotPage';

/** The page of an auction lot. */
export default function AuctionItem() {
  const { id = '', queryId } = useParams('item');
  // Nothing of one lot is left when the page turns to another.
  return <LotPage key={id} slug={id} queryId={queryId} />;
}
