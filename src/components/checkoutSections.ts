/** The sections of the checkout. */

export { BillingSummarySection } from '../screens/checkout/sections/billing/BillingSummarySection';
export { ConfirmOrder } from '../screens/checkout/sections/billing/ConfirmOrder';
export { ItemSection } from '../screens/checkout/sections/items/ItemSection';
export { ACHDebitSection } from '../screens/checkout/sections/payment/ach/ACHDebitSection';
export { BankWireTransfer } from '../screens/checkout/sections/payment/BankWireTransfer';
export { CryptoSection } from '../screens/checkout/sections/payment/CryptoSection';
export { PaymentSection } from '../screens/checkout/sections/payment/PaymentSection';
export { ShippingSection } from '../screens/checkout/sections/shipping/ShippingSection';
export { VaultSection } from '../screens/checkout/sections/shipping/VaultSection';
export { CreditCardSection } from '../screens/paying/CreditCardSection';
