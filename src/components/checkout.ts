/** Components of the checkout. */
export { CheckoutHeader } from '../screens/checkout/sections/CheckoutHeader';
export { CheckoutOrderItem } from '../screens/checkout/sections/items/CheckoutOrderItem';
export { CheckoutOrderReview } from '../screens/checkout/sections/items/CheckoutOrderReview';
export { MakeOfferCheckout } from '../screens/marketplace/buying/MakeOfferCheckout';
export { CheckoutSectionAccordian } from '../screens/paying/CheckoutSectionAccordian';
export * from './checkoutSections';
