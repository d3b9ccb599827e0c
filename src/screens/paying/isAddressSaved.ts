import { getUserShippingAddress } from '../../api/account/cards';
import { toAddress } from '../../api/normalizers/cards';
import type { ShippingAddressRequest } from '../../types/account';

/**
 * Whether the account has this address, although a save of it gave no success: perhaps only the answer
 * was lost.
 */
export async function isAddressSaved({ address }: ShippingAddressRequest): Promise<boolean> {
  const saved = toAddress(await getUserShippingAddress());
  const fields = Object.keys(address) as (keyof typeof address)[];
  return saved.ok && fields.every((field) => (saved.data?.[field] ?? '') === address[field]);
}
