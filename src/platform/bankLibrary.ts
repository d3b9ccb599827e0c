import { localHouse } from '../config/localHouse';
import type { BankLibrary } from './payments/bank';
import { bankStandIn } from './payments/bankStandIn';

/**
 * The part of the payment provider's library that links bank accounts. It is made for browsers: the
 * phone has none, unless a local auction house plays the provider.
 */
export const bankLibrary: BankLibrary | undefined = localHouse && bankStandIn;
