import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { AccountOffer } from '../../../../types/offer';
import { isOfferNamed } from '../offerState';

const over = ['EXPIRED', 'CLOSED'];

/** The offer whose modal is open: the one that was pressed, or that a link names. */
export function useManagedOffer(offers: readonly AccountOffer[], linkedId?: string) {
  const navigation = useNavigation<{ setParams: (params: object) => void }>();
  const [managed, manage] = useState<AccountOffer>();
  const [followedId, setFollowedId] = useState<string>();

  const linked = linkedId ? offers.find((offer) => isOfferNamed(offer, linkedId)) : undefined;
  if (linkedId !== followedId && (linked || !linkedId)) {
    setFollowedId(linkedId);
    if (linked && !over.includes(linked.status)) manage(linked);
  }

  /** The link has done its work, and must not open the offer again. */
  const forgetLink = useCallback(
    () => navigation.setParams({ lotid: undefined, offerid: undefined }),
    [navigation],
  );
  const close = useCallback(() => {
    manage(undefined);
    forgetLink();
  }, [forgetLink]);
  return { managed, manage, close, forgetLink };
}
