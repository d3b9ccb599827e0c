import { bidIncrementCount } from '../../config/bidIncrements';

const TOP_INCREMENT = bidIncrementCount[bidIncrementCount.length - 1].increment;

/** The step by which a bid must rise above an amount. */
export function getIncrementAmount(amount: number): number {
  const row = bidIncrementCount.find(({ maxAmount }) => amount <= maxAmount);
  return row?.increment ?? TOP_INCREMENT;
}
