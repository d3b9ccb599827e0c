import { useEffect, useState } from 'react';
import { getBiddingLots } from '../../../api/bidding';

/**
 * The user's maximum bid on a lot or its current bid, whichever is higher: 0 where neither is known,
 * nothing while they are asked for.
 */
export function useOwnMaximum(lotId: string, slug?: string): number | undefined {
  const [maximum, setMaximum] = useState<number>();
  useEffect(() => {
    let isWanted = true;
    getBiddingLots({ queryType: 'Active', sortType: 'Ending_Soonest', lotId, slug }).then(
      ({ body }) => {
        const lot = body.lots?.[0];
        if (isWanted) setMaximum(Math.max(lot?.max_bid ?? 0, lot?.current_price ?? 0));
      },
    );
    return () => {
      isWanted = false;
    };
  }, [lotId, slug]);
  return maximum;
}
