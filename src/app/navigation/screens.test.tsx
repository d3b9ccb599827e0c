import { act } from '@testing-library/react-native';
import { show } from '../../testing/show';
import { findDestination } from './destinations';
import { openInTab, type TabOpener } from './openInTab';
import { linkPaths, makePath } from './paths';
import { TabNavigator } from './TabNavigator';
import { tabOfScreen } from './tabs';

const appConfig = require('../../../app.config');

// Only where a screen opens is in question here, not what it draws.
jest.mock('./ScreenRegistry');
jest.mock('../../screens/nextScreens');
jest.mock('../headers/AppHeader');
jest.mock('../headers/NavBar');

test.each(Object.entries(tabOfScreen))('%s opens in its tab, and at its address', (screen, tab) => {
  const { navigation, currentRoute } = show(<TabNavigator />);
  act(() => openInTab(navigation as TabOpener, tab, screen));
  // The stack of that tab has it, in StackScreens.tsx.
  expect(currentRoute()).toMatchObject({ name: screen });

  const path = linkPaths[screen];
  const words = path?.match(/(?<=:)\w+/g) ?? [];
  const params = Object.fromEntries(words.map((word) => [word, `some-${word}`]));
  // Links lead to it by destinations.ts, to the address that it has in paths.ts.
  const destination = path ? { tab, screen, params } : { kind: 'unknown' };
  expect(findDestination(makePath(screen, params))).toMatchObject(destination);
});

test.each(Object.values(linkPaths))('on a phone, links to %s open the app', (path) => {
  const { data } = appConfig.android.intentFilters[0];
  const opens = (page: { path?: string; pathPrefix?: string }) =>
    page.pathPrefix ? path.startsWith(page.pathPrefix) : path === page.path;
  expect(data.some(opens)).toBe(true);
});
