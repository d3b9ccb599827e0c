/*
 * Checks the heading for each payment method: several methods share one, and an empty method gets
 * the text for none chosen.
 */
import { getConfirmationHeadingText } from './orderConfirmation';

test.each([
  ['ach', 'Your Order Is Processing.'],
  ['credit_card', 'Your Order Has Been Confirmed!'],
  ['balance', 'Your Order Has Been Confirmed!'],
  ['wire', 'Order Pending - Action Required!'],
  ['crypto', 'Order Pending - Action Required!'],
  ['', 'No payment method selected'],
])('an order paid by %j is headed %j', (paymentMethod, heading) => {
  expect(getConfirmationHeadingText(paymentMethod)).toBe(heading);
});
