/*
 * Checks when `usePexaAccountLogout` signs a user out, given the Pexa identity, the feature
 * switch, the link status and the current route. Every case runs against a navigation container
 * that is ready and one that is not, and expects the same number of sign-outs.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FeatureFlagRefreshContext } from '../../flags/contexts';
import { pexaSSOService } from './pexaSSOService';
import { usePexaAccountLogout } from './usePexaAccountLogout';
import { useSignInWithPexaIsActive } from './useSignInWithPexaIsActive';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories refer to outer variables
 * only when the names begin with `mock`.
 */
const mockLogout = jest.fn();
const mockExecute = jest.fn();
jest.mock('./pexaSSOService');
jest.mock('./useSignInWithPexaIsActive');
jest.mock('../session/signOut/useLogout', () => ({ useLogout: () => mockLogout }));
jest.mock('../captcha/useExecuteRecaptcha', () => ({ useExecuteRecaptcha: () => mockExecute }));

const HOME = 'home';
const RETURN = 'signInPexaRedirect';

const withFlags = ({ children }: { children: ReactNode }) => (
  <FeatureFlagRefreshContext value={1}>{children}</FeatureFlagRefreshContext>
);

// After the description come the Pexa identity, the switch, the status, the route and the expected
// sign-outs. The third and fourth rows differ only in the route.
test.each([
  ['a linked user stays', true, true, 'USER_LINKED', HOME, 0],
  ['a linked user goes when the way in is closed', true, false, 'USER_LINKED', HOME, 1],
  ['an unlinked user goes', true, true, 'USER_NOT_LINKED', HOME, 1],
  ['an unlinked user may link the account', true, true, 'USER_NOT_LINKED', RETURN, 0],
  ['a user without Pexa stays', false, false, 'USER_NOT_LINKED', HOME, 0],
] as const)('%s', async (_, hasPexa, isActive, status, route, signOuts) => {
  jest.mocked(useSignInWithPexaIsActive).mockReturnValue(isActive);
  jest.mocked(pexaSSOService.verifyIfHasPexaIdentity).mockResolvedValue(hasPexa);
  jest.mocked(pexaSSOService.getVelmorUserStatus).mockResolvedValue(status);
  for (const isReady of [true, false]) {
    // Both rounds share this mock, so the calls of the first would otherwise count in the second.
    mockLogout.mockClear();
    // Does nothing until the hook subscribes, so calling it is harmless if no listener was added.
    let tellReady = () => {};
    const container = {
      isReady: () => isReady,
      addListener: (_event: 'ready', listener: () => void) => {
        tellReady = listener;
        return () => undefined;
      },
      getCurrentRoute: () => ({ name: route }),
    };
    renderHook(() => usePexaAccountLogout(container), { wrapper: withFlags });
    // The async `act` also lets the mocked promises settle before the count is checked.
    await act(async () => tellReady());
    expect(mockLogout).toHaveBeenCalledTimes(signOuts);
  }
});
