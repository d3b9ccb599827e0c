/*
 * Reads the buying and selling totals of a user. Amounts go through toKnownAmount, so '120.5'
 * becomes 120.5 and an unreadable one becomes undefined rather than 0.
 */
import type { BuyingTotals, SellingTotals } from '../../types/account';
import { isRecord, type Reply, toKnownAmount } from './reply';

const BUYING_GROUPS: (keyof BuyingTotals)[] = [
  'winning_current_bids',
  'winning_max_bids',
  'losing_bids',
  'completed_unpaid',
];

function toBuyingTotals(groups: Reply): BuyingTotals {
  const totals = BUYING_GROUPS.map((name) => {
    // With an empty record in place of a missing group, the result still has all four groups, so
    // callers can read `total` without checking for the group first.
    const group = isRecord(groups[name]) ? groups[name] : {};
    return [
      name,
      {
        total: toKnownAmount(group.total),
        total_with_premium: toKnownAmount(group.total_with_premium),
      },
    ];
  });
  return Object.fromEntries(totals);
}

/** An amount that is missing stays unknown. A reply that lacks a whole group can't be trusted. */
export function NormalizeUserBuyingTotalResponse(data?: unknown): {
  statusCode: number;
  buying_totals: BuyingTotals;
} {
  // Null is turned into undefined, so both count as a reply without groups. That one keeps its own
  // status and has unknown amounts, while a reply with three of the four groups gives 400.
  const groups = isRecord(data) ? (data.buying_totals ?? undefined) : undefined;
  const isWhole =
    groups === undefined ||
    (isRecord(groups) && BUYING_GROUPS.every((name) => isRecord(groups[name])));
  if (!isRecord(data) || !isWhole) return { statusCode: 400, buying_totals: toBuyingTotals({}) };
  return {
    statusCode: data.statusCode as number,
    buying_totals: toBuyingTotals(isRecord(groups) ? groups : {}),
  };
}

/** A total that the reply lacks stays unknown. */
export function NormalizeUserSellingTotalResponse(data?: unknown): {
  statusCode: number;
  user_lot_activity: Partial<SellingTotals>;
} {
  // Zeros stand only for a reply that is no record.
  const none = { current_fixed_price_total: 0, current_lots_total: 0, sold_unpaid_lots_total: 0 };
  if (!isRecord(data)) return { statusCode: 400, user_lot_activity: none };
  const totals = isRecord(data.user_lot_activity) ? data.user_lot_activity : {};
  return {
    statusCode: 200,
    user_lot_activity: {
      current_fixed_price_total: toKnownAmount(totals.current_fixed_price_total),
      current_lots_total: toKnownAmount(totals.current_lots_total),
      sold_unpaid_lots_total: toKnownAmount(totals.sold_unpaid_lots_total),
    },
  };
}
