/*
 * Answers a signed-in person's requests about their cash account: balance, history, pending
 * proceeds, CSV export, seller statement and withdrawal. Booked movements come from the cash
 * accounts, while pending ones are worked out from the lots at each request and never booked here.
 * Both take the shape that transactionOf gives, so one paging helper serves both lists. Unpaid
 * orders lower the available amount and block a withdrawal. Each route takes the person from
 * requirePerson, so no request can name somebody else's account.
 */
import { fieldsOf } from '../../core/fields';
import type { House } from '../../core/house';
import { isAwaitingPayment } from '../../core/lot';
import type { Holders } from '../holders';
import { cents, proceedsOf, soldAt, sum } from '../money';
import type { OrderBook } from '../orders/orderBook';
import { pdfOf, type Row } from '../pdf';
import { sendPage } from '../replies';
import { type CashAccounts, type Transaction, transactionOf } from './cashAccounts';

/** Proceeds of a year from which on the seller's tax number must be verified. */
const TAX_FORM_THRESHOLD = 600;
const YEAR = 365 * 24 * 60 * 60 * 1000;

interface PageQuery {
  page?: string;
  pageSize?: string;
}

export function serveBalance(
  house: House,
  cash: CashAccounts,
  orders: OrderBook,
  holders: Holders,
): void {
  const { http } = house;

  /** What sold lots will bring once their buyers have paid, newest first. */
  const pendingOf = (personId: string): Transaction[] => {
    // Runs on from the booked balance, so the lots must be sorted oldest first before the map adds
    // them up; the list is turned round only afterwards. With 100 booked and lots sold for 200 and
    // then 50, the proceeds are 180 and 45 and the balances 280 and 325, and the 325 is listed
    // first.
    let balance = cash.balanceOf(personId);
    return house.lots
      .all()
      .filter((lot) => lot.seller_id === personId && isAwaitingPayment(lot))
      .map((lot) => ({ lot, at: soldAt(lot) }))
      .sort((one, other) => one.at - other.at)
      .map(({ lot, at }) => {
        const amount = proceedsOf(lot.final_price ?? 0);
        balance = cents(balance + amount);
        const description = `Sale of ${lot.title ?? lot.meta_title}`;
        return transactionOf(personId, { at, amount, balance, kind: 'deposit', lot, description });
      })
      .reverse();
  };
  const availableOf = (personId: string) =>
    cash.entriesOf(personId).map((entry) => transactionOf(personId, entry));
  const unpaidOf = (personId: string) => orders.amountDue(personId);

  http.get('/api/cash-account', (request) => ({
    currentBalance: cash.balanceOf(house.requirePerson(request).id),
  }));

  http.get('/api/cash-account/summary', (request) => {
    const { id } = house.requirePerson(request);
    // What is due for orders is taken off, but never below zero: 100 held with 130 due leaves 0
    // available, while currentBalance still says 100.
    const currentBalance = cash.balanceOf(id);
    return {
      currentBalance,
      available: Math.max(0, cents(currentBalance - unpaidOf(id))),
      pendingTotal: sum(pendingOf(id).map(({ amountChanged }) => amountChanged)),
    };
  });

  http.get('/api/cash-account/withdrawal_status', (request) => {
    const { id } = house.requirePerson(request);
    const { hasVerifiedTin } = holders.of(id);
    // Only sales count, and only those of the last 365 days; payouts, purchases and corrections
    // don't change the sum.
    const proceeds = cash
      .entriesOf(id)
      .filter(({ kind, at }) => kind === 'deposit' && at > house.clock.now() - YEAR);
    // The amounts are what the seller received, after commission. Exactly 600 is already over the
    // threshold.
    const isOverThreshold = sum(proceeds.map(({ amount }) => amount)) >= TAX_FORM_THRESHOLD;
    return {
      hasUnpaidInvoices: unpaidOf(id) > 0,
      requiresVerifiedTin: isOverThreshold && !hasVerifiedTin,
      hasVerifiedTin,
      isOverThreshold,
    };
  });

  http.get<{ Querystring: PageQuery }>('/api/cash-account/all', (request, reply) =>
    sendPage(reply, availableOf(house.requirePerson(request).id), request.query),
  );

  http.get<{ Querystring: PageQuery }>('/api/cash-account/pending_proceeds', (request, reply) =>
    sendPage(reply, pendingOf(house.requirePerson(request).id), request.query),
  );

  http.get('/api/cash-account/export', (request, reply) => {
    const rows = availableOf(house.requirePerson(request).id).map((transaction) =>
      [
        transaction.timestamp,
        transaction.description,
        transaction.operationType,
        transaction.amountChanged.toFixed(2),
        transaction.currentBalance.toFixed(2),
      ].map(csvCell),
    );
    const lines = [['Date', 'Description', 'Type', 'Amount', 'Ending balance'], ...rows];
    // Rows end with CRLF, the last one too, as CSV readers expect. The headings go out unquoted,
    // which works as long as none holds a comma or a quote.
    return reply.type('text/csv').send(`${lines.map((cells) => cells.join(',')).join('\r\n')}\r\n`);
  });

  http.get<{ Querystring: { seller_statement_id?: string; auction_id?: string } }>(
    '/api/seller/pdf',
    (request, reply) => {
      const { seller_statement_id: statement, auction_id: auctionId } = request.query;
      // The second half of the statement check matters when the request names none: undefined
      // would otherwise equal the missing id of entries without a statement and list them all.
      const entries = cash
        .entriesOf(house.requirePerson(request).id)
        .filter((entry) => entry.sellerStatementId === statement && statement)
        .filter(({ lot }) => !auctionId || lot?.auction_id === auctionId);
      if (entries.length === 0) return reply.code(404).send({ message: 'No such statement' });
      const items = entries.map(({ description, amount }): Row => [description, amount]);
      const total: Row = ['Total', sum(entries.map(({ amount }) => amount))];
      const document = pdfOf(`Seller statement ${statement}`, [...items, '', total]);
      return reply.type('text/plain').send(document);
    },
  );

  http.post('/api/withdraw', (request, reply) => {
    const { id } = house.requirePerson(request);
    const amount = Number(fieldsOf(request.body).amount);
    // The first check that fails names the refusal. Writing !(amount > 0) also catches NaN, which
    // a missing or unreadable amount becomes, and the comparison with cents turns down fractions
    // of a cent such as 10.001. The whole balance may be withdrawn, since by then nothing is due
    // for orders.
    const refusal =
      !(amount > 0) || cents(amount) !== amount
        ? 'invalid_input'
        : !holders.of(id).getsPayouts
          ? 'account_incomplete'
          : unpaidOf(id) > 0
            ? 'unpaid_orders'
            : amount > cash.balanceOf(id)
              ? 'insufficient_balance'
              : undefined;
    if (refusal) return reply.code(400).send({ status: refusal });
    // Nothing is awaited between the checks and this entry, so no other request can change the
    // balance in between.
    const at = house.clock.now();
    cash.enter(id, { at, amount: -amount, kind: 'withdrawal', description: 'Payout' });
    return reply.send({ status: 'success' });
  });
}

/** Texts that a spreadsheet would take for a formula are marked as texts. */
function csvCell(text: string): string {
  // A minus before a digit is left alone so that -12.50 stays a number, while =A1 becomes '=A1.
  // Quotes within a cell are doubled, as CSV requires.
  const isFormula = /^[=+@]|^-(?!\d)/.test(text);
  return `"${(isFormula ? `'${text}` : text).replace(/"/g, '""')}"`;
}
