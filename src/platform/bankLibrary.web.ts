/*
 * Browsers get bankStandIn whatever localHouse says, unlike the phone.
 */
import { bankStandIn } from './payments/bankStandIn';

export const bankLibrary = bankStandIn;
