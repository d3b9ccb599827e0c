/** Whether a number in international form has a length that its country knows. */
export async function isPossiblePhone(number: string): Promise<boolean> {
  // The numbering plans are large, and the phone field has loaded them by then.
  const { isPossiblePhoneNumber } = await import('libphonenumber-js/min');
  return isPossiblePhoneNumber(number);
}
