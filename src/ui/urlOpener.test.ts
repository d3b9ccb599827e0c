/*
 * Checks where an address ends up: in the app's router, in the browser, with the system or
 * nowhere. The platform functions are mocked, and each test calls the handler from `GoToURL` and
 * looks at which of them was reached. No test awaits anything, because the opener makes its call
 * before it first gives up control.
 */
import { env } from '../config/env';
import { openBrowser, openUrl } from '../platform/links';
import { configureUrlOpener, GoToURL } from './urlOpener';

jest.mock('../platform/links', () => ({
  openBrowser: jest.fn().mockResolvedValue(undefined),
  openUrl: jest.fn().mockResolvedValue(undefined),
}));

/**
 * Plays a router that has only the pages under /buy.
 */
const openInApp = jest.fn((path: string) => path.startsWith('/buy'));

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the mocks still return their
  // promises.
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  configureUrlOpener({ openInApp });
});

test('opens only when the handler is called', () => {
  const open = GoToURL('https://example.com/invoice.pdf', '_blank');
  expect(openBrowser).not.toHaveBeenCalled();
  open();
  expect(openBrowser).toHaveBeenCalledWith('https://example.com/invoice.pdf', { newWindow: true });
});

test("shows the app's own pages in the app, with their query, and the others at the web site", () => {
  GoToURL('/buy/?Auctions=7')();
  GoToURL(`${env.envURL}/buy`)();
  expect(openInApp.mock.calls).toEqual([['/buy/?Auctions=7'], ['/buy']]);
  expect(openBrowser).not.toHaveBeenCalled();

  GoToURL('/faq')();
  expect(openBrowser).toHaveBeenCalledWith(`${env.envURL}/faq`, { newWindow: false });
  // A new window bypasses the router, even for a page that it has.
  GoToURL('/buy', '_blank')();
  expect(openBrowser).toHaveBeenLastCalledWith(`${env.envURL}/buy`, { newWindow: true });
});

test.each(['mailto:help@example.com', 'tel:+15551234567', 'fax:+15551234567'])(
  'hands %s to the system',
  (address) => {
    GoToURL(address)();
    expect(openUrl).toHaveBeenCalledWith(address);
  },
);

test.each([
  'javascript:alert(1)',
  ' java\nscript:alert(1)',
  'data:text/html,hello',
  'file:///etc/hosts',
  'intent://scan/#Intent;end',
  'velmor-app://buy',
  'https://',
  '',
])('refuses %j', (address) => {
  GoToURL(address)();
  GoToURL(address, '_blank')();
  expect(openUrl).not.toHaveBeenCalled();
  expect(openBrowser).not.toHaveBeenCalled();
  expect(openInApp).not.toHaveBeenCalled();
});

// An address that starts with two slashes names its own host and takes only the scheme from the
// site, hence the pattern that allows both schemes.
test('an address outside the site is no page of the app, whatever it looks like', () => {
  GoToURL('//example.com/buy')();
  expect(openInApp).not.toHaveBeenCalled();
  expect(openBrowser).toHaveBeenCalledWith(
    expect.stringMatching(/^https?:\/\/example\.com\/buy$/),
    {
      newWindow: false,
    },
  );
});
