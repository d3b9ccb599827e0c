import { bidIncrementCount } from '../../config/bidIncrements';

const TOP_INCREMENT = bidIncrementCount.at(-1)?.increment ?? 0;

/** The step by which a bid must rise above an amount. */
export function getIncrementAmount(amount: number): number {
  const row = bidIncrementCount.find(({ maxAmount }) => amount <= maxAmount);
  return row?.increment ?? TOP_INCREMENT;
}
