import { selectIsAuthenticated, selectUser } from '../../auth/session/selectors';
import {
  type FixedPriceItemOperations,
  withFixedPriceItem,
} from '../../store/connectors/withFixedPriceItem';
import { useAppSelector } from '../../store/hooks';
import { useParams } from '../../ui/useParams';
import { ItemPage } from './item/ItemPage';

/** The page of a listing at a fixed price. */
function FixedPriceItem(operations: FixedPriceItemOperations) {
  const { id = '', makeOfferCheckout } = useParams('fixedPriceItem');
  const user = useAppSelector((state) =>
    selectIsAuthenticated(state) ? (selectUser(state) ?? undefined) : undefined,
  );
  // Nothing is left of one listing, nor of one user, when another takes its place.
  return (
    <ItemPage
      key={`${user?.id ?? ''} ${id}`}
      slug={id}
      user={user}
      makeOfferCheckout={makeOfferCheckout}
      operations={operations}
    />
  );
}

export default withFixedPriceItem(FixedPriceItem);
