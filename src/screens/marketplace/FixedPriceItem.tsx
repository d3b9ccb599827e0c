import { useState } from 'react';
import { selectIsAuthenticated, selectUser } from '../../auth/session/selectors';
import { useOutcome } from '../../auth/session/useOutcome';
import {
  type FixedPriceItemOperations,
  withFixedPriceItem,
} from '../../store/connectors/withFixedPriceItem';
import { useAppSelector } from '../../store/hooks';
import { useParams } from '../../ui/useParams';
import { type GuestPrompt, GuestPrompts } from './item/GuestPrompts';
import { ItemPage } from './item/ItemPage';

/** The page of a listing at a fixed price. */
function FixedPriceItem(operations: FixedPriceItemOperations) {
  const { id = '', makeOfferCheckout } = useParams('fixedPriceItem');
  const user = useAppSelector((state) =>
    selectIsAuthenticated(state) ? (selectUser(state) ?? undefined) : undefined,
  );
  /** For whoever was signed out while sending something: their page is gone by then. */
  const [prompt, setPrompt] = useState<GuestPrompt>();
  const { follow: followPurchase } = useOutcome(() => setPrompt('buyNow'));
  const { follow: followOffer } = useOutcome(() => setPrompt('makeOffer'));
  return (
    <>
      {/* Nothing is left of one listing, nor of one user, when another takes its place. */}
      <ItemPage
        key={`${user?.id ?? ''} ${id}`}
        slug={id}
        user={user}
        makeOfferCheckout={makeOfferCheckout}
        operations={operations}
        followPurchase={followPurchase}
        followOffer={followOffer}
      />
      {user ? null : <GuestPrompts opened={prompt} close={() => setPrompt(undefined)} />}
    </>
  );
}

export default withFixedPriceItem(FixedPriceItem);
