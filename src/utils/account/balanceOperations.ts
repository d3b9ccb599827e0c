const LABEL_BY_OPERATION = new Map([
  ['deposit', 'Proceeds'],
  ['purchase', 'Payment'],
  ['withdrawal', 'Payout'],
  ['adjustment', 'Adjustment'],
]);

/** The label of a balance operation; one that the app doesn't know keeps its name. */
export function convertOperationType(operationType: string): string {
  return LABEL_BY_OPERATION.get(operationType) ?? operationType;
}
