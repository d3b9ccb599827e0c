/*
 * Tests the banner's timing and links, and the badges, on fake timers. These move `Date.now` along
 * with the intervals, so the pause between arrow presses can be tested as well.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { openBrowser } from '../../../platform/links';
import { show } from '../../../testing/show';
import { Badges } from './Badges';
import { Banner } from './Banner';

jest.mock('../../../analytics/productAnalytics');
jest.mock('../../../platform/links');

const banners = ['One', 'Velmor Vault', 'Three'].map((title, index) => ({
  id: index,
  title,
  url: `https://partner.test/${index}`,
  src: `https://pictures.test/${index}`,
}));

beforeEach(() => {
  jest.useFakeTimers();
  // Reports a picture size at once, with nothing loaded.
  jest.spyOn(Image, 'getSize').mockImplementation((_, tell) => tell?.(1600, 500) as never);
});
afterEach(() => {
  jest.useRealTimers();
});

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * The slide in front is the one link, and its label is the banner's title.
 */
const shown = () => screen.getByRole('link').props.accessibilityLabel;

test('slides follow each other, and an arrow gives its slide the full time', () => {
  const { coverAndReturn } = show(<Banner backgroundImgs={banners} width={412} />);
  const titles = [shown()];
  // Three steps of 4000 ms lead through the list and back to its first banner.
  for (const _ of banners) {
    wait(4000);
    titles.push(shown());
  }
  expect(titles).toEqual(['One', 'Velmor Vault', 'Three', 'One']);

  wait(3000);
  fireEvent.press(screen.getByLabelText('Next'));
  wait(200);
  // Only 200 ms after the last press, so it is ignored and the slide stays.
  fireEvent.press(screen.getByLabelText('Next'));
  expect(shown()).toBe('Velmor Vault');
  // Adds up to 3900 ms since the press that counted. The slide's time ends 100 ms later.
  wait(3700);
  expect(shown()).toBe('Velmor Vault');
  wait(100);
  expect(shown()).toBe('Three');

  // After the page was covered, exactly one clock may run: a second one would have moved past
  // "Three" below.
  coverAndReturn();
  fireEvent.press(screen.getByLabelText('Previous'));
  expect(shown()).toBe('Velmor Vault');
  wait(4000);
  expect(shown()).toBe('Three');
});

test('a press is counted and opens the link, for some banners in a new window', () => {
  show(<Banner backgroundImgs={banners} width={412} />);
  fireEvent.press(screen.getByRole('link'));
  fireEvent.press(screen.getByLabelText('Next'));
  fireEvent.press(screen.getByRole('link'));
  expect(jest.mocked(track).mock.calls[0]).toEqual([
    'home-banner-click',
    { url: 'https://partner.test/0', name: 'One' },
  ]);
  expect(jest.mocked(openBrowser).mock.calls).toEqual([
    ['https://partner.test/0', { newWindow: false }],
    ['https://partner.test/1', { newWindow: true }],
  ]);
});

test('blank badges are left out, and a press tells which one it was', () => {
  const press = jest.fn();
  show(<Badges title="Grade" badges={['Rookie', '  ', 'Auto']} onClick={press} />);
  // Of three badges the one made of spaces is gone.
  expect(screen.getAllByText(/^#/)).toHaveLength(2);
  fireEvent.press(screen.getByText('#Auto'));
  expect(press).toHaveBeenCalledWith('Auto');
});
