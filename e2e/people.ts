import { expect, type Page } from '@playwright/test';

/** The password of everybody that the house knows from the start. */
export const PASSWORD = 'Velmor-123';

export async function enterEmail(page: Page, email: string): Promise<void> {
  await page.goto('/signIn');
  await page.getByTestId('email').fill(email);
  await page.getByTestId('enter-email-button').tap();
}

export async function enterPassword(page: Page, password: string): Promise<void> {
  await page.getByTestId('password').fill(password);
  await page.getByTestId('sign-in-button').tap();
}

/** Signs in through the app's own pages, as a user would, and ends at Home. */
export async function signIn(page: Page, email: string): Promise<void> {
  await enterEmail(page, email);
  await enterPassword(page, PASSWORD);
  await expect(page.getByTestId('orv-footer-sign-up-now')).toHaveText('Get Started');
}
