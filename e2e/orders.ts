import type { Page } from '@playwright/test';

/** The number of the oldest order that the signed-in user has to pay. The app must be open. */
export async function findUnpaidOrder(page: Page): Promise<string | undefined> {
  const Authorization = await page.evaluate(() => JSON.parse(localStorage.getItem('token') ?? ''));
  const reply = await page.request.get('/api/checkout/orders', { headers: { Authorization } });
  const orders: { invoiceNumber: string; status: string }[] = await reply.json();
  return orders.findLast(({ status }) => status === 'Awaiting_Payment')?.invoiceNumber;
}
