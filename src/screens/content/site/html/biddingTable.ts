/** From which price on a bid has to rise by which step, in US dollars. */
const steps: [from: number, step: number][] = [
  [10, 2],
  [50, 5],
  [100, 10],
  [200, 25],
  [500, 50],
  [1000, 100],
  [2500, 250],
  [5000, 500],
  [10_000, 1000],
  [20_000, 2000],
  [30_000, 3000],
  [50_000, 5000],
  [100_000, 10_000],
  [200_000, 20_000],
  [300_000, 25_000],
  [500_000, 50_000],
  [1_000_000, 50_000],
  [1_500_000, 100_000],
];

/**
 * The locale is fixed, so 10000 reads $10,000 whatever language the device uses, in line with the
 * amounts written by hand in the answers around the table.
 */
const dollars = (amount: number) => `$${amount.toLocaleString('en-US')}`;

/**
 * Each row takes its upper end from the entry after it, so the list has to stay in ascending
 * order; an entry out of place would spoil its own range and the one before.
 */
const rows = steps.map(([from, step], index) => {
  // The last entry has no successor, and the optional access then gives undefined instead of
  // throwing.
  const next = steps[index + 1]?.[0];
  // Ranges end one dollar below the next threshold, which presumes bids in whole dollars: 10
  // followed by 50 gives $10 – $49. Without a next threshold the range stays open, as in
  // $1,500,000 and more. The test is for truthiness, so a threshold of 0 after the first entry
  // would count as missing.
  const range = next ? `${dollars(from)} – ${dollars(next - 1)}` : `${dollars(from)} and more`;
  return `<tr><td>${range}</td><td>${dollars(step)}</td></tr>`;
});

/**
 * The rows are joined with an empty string because an array placed directly in the template would
 * put commas between them.
 */
export const biddingTable = `<table id="bidding_table"><tr><th>Bid</th><th>Increment</th></tr>${rows.join('')}</table>`;
