/** The same steps that the app offers its users, in dollars: up to an amount, a bid rises by so much. */
const ladder: readonly (readonly [upTo: number, step: number])[] = [
  [49, 2],
  [99, 5],
  [199, 10],
  [499, 25],
  [999, 50],
  [2_499, 100],
  [4_999, 250],
  [9_999, 500],
  [19_999, 1_000],
  [29_999, 2_000],
  [49_999, 3_000],
  [99_999, 5_000],
  [199_999, 10_000],
  [299_999, 20_000],
  [499_999, 25_000],
  [1_499_999, 50_000],
];
const TOP_STEP = 100_000;

/** How far above the price the next bid has to be. */
export function stepAbove(price: number): number {
  return ladder.find(([upTo]) => price <= upTo)?.[1] ?? TOP_STEP;
}
