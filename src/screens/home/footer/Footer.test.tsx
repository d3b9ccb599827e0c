/*
 * Renders the footer for a guest and then for a buyer, and compares the labels of the links that
 * each of them gets. A second test presses a social icon and checks what reaches `openBrowser`.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { settings } from '../../../config/deployment/settings';
import { openBrowser } from '../../../platform/links';
import { buyer, show } from '../../../testing/show';
import { Footer } from './Footer';

// With a mock in its place, `openBrowser` records its calls for the last test.
jest.mock('../../../platform/links');

/**
 * A function, because the links have to be read anew after each `show`.
 */
const names = () => screen.getAllByRole('link').map(({ props }) => props.accessibilityLabel);

test('guests and users get their own links, and nobody those of the former site', () => {
  const guest = show(<Footer />);
  expect(names()).toContain('Sign In or Create Account');
  expect(names()).not.toContain('My Account');
  guest.unmount();

  show(<Footer />, { user: buyer });
  expect(names()).toContain('My Account');
  expect(names()).not.toContain('Sign In or Create Account');
  expect(names()).not.toContain('Old Velmor Site');
  expect(names()).not.toContain('Previous Auction Results');
});

test('the pages on social networks open in a new window', () => {
  show(<Footer />);
  fireEvent.press(screen.getByLabelText('youtube-play'));
  expect(openBrowser).toHaveBeenCalledWith(settings.socialPages.youtube, { newWindow: true });
});
