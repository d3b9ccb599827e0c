import { useCallback } from 'react';
import { getUserShippingAddress } from '../../api/account/cards';
import { toAddress } from '../../api/normalizers/cards';
import { createSaveQueue } from '../../auth/session/saveQueue';
import { accountOperations } from '../../store/connectors/withAccount';
import { useOperations } from '../../store/hooks';
import type { ShippingAddressRequest } from '../../types/account';

const inOrder = createSaveQueue();

/**
 * Saves the address of the account and gives whether it is saved. Where the save gives no success, what
 * is stored decides: perhaps only the answer was lost.
 */
export function useAddressSave() {
  const { setUserShippingDetails } = useOperations(accountOperations);
  return useCallback(
    (request: ShippingAddressRequest) =>
      inOrder(async (isStillSignedIn) => {
        const { success } = await setUserShippingDetails(request);
        return success || (isStillSignedIn() && isStored(request));
      }),
    [setUserShippingDetails],
  );
}

async function isStored({ address }: ShippingAddressRequest): Promise<boolean> {
  const stored = toAddress(await getUserShippingAddress());
  const fields = Object.keys(address) as (keyof typeof address)[];
  return stored.ok && fields.every((field) => (stored.data?.[field] ?? '') === address[field]);
}
