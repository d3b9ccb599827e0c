import { useCallback } from 'react';
import { getUserShippingAddress } from '../../api/account/cards';
import { toAddress } from '../../api/normalizers/cards';
import { createSaveQueue } from '../../auth/session/saveQueue';
import { selectUser } from '../../auth/session/selectors';
import { followSession } from '../../platform/identity/sessionEntries';
import { accountOperations } from '../../store/connectors/withAccount';
import { useAppStore, useOperations } from '../../store/hooks';
import type { ShippingAddress, ShippingAddressRequest } from '../../types/account';

const inOrder = createSaveQueue();

/** What was entered since the account took an address last. */
let unsaved: { address: ShippingAddress; isOfSession: () => boolean; isBeingSaved: boolean }[] = [];

/**
 * Saves the address of the account and gives whether it is saved. Where the save gives no success, what
 * is stored decides: perhaps only the answer was lost.
 */
export function useAddressSave() {
  const store = useAppStore();
  const { setUserShippingDetails } = useOperations(accountOperations);
  return useCallback(
    (request: ShippingAddressRequest) => {
      const { address } = request;
      const entered = { address, isOfSession: followSession(), isBeingSaved: true };
      unsaved.push(entered);
      return inOrder(selectUser(store.getState())?.id, async (isStillSignedIn) => {
        const { success } = await setUserShippingDetails(request);
        const isSaved = success || (isStillSignedIn() && (await isStored(request)));
        if (isSaved) unsaved = unsaved.slice(unsaved.indexOf(entered) + 1);
        entered.isBeingSaved = false;
        return isSaved;
      });
    },
    [store, setUserShippingDetails],
  );
}

/**
 * Where to send an order, unless to the address that the account has: to the one that is being saved,
 * or else to the one that the order went to before, as long as the account has taken none since.
 */
export function getUnsavedAddress(before?: ShippingAddress): ShippingAddress | undefined {
  return unsaved.findLast(
    ({ address, isOfSession, isBeingSaved }) =>
      isOfSession() && (isBeingSaved || address === before),
  )?.address;
}

async function isStored({ address }: ShippingAddressRequest): Promise<boolean> {
  const stored = toAddress(await getUserShippingAddress());
  const fields = Object.keys(address) as (keyof typeof address)[];
  return stored.ok && fields.every((field) => (stored.data?.[field] ?? '') === address[field]);
}
