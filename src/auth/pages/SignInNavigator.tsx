import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '../../frame/lazyScreen';
import { AUTH_ROUTES } from './routes';

// Forms and their checks are only worth loading for somebody who signs in.
const SignIn = lazyScreen(() => import('./SignIn').then((room) => room.SignIn));
const SignInPexaRedirect = lazyScreen(() =>
  import('../pexa/SignInPexaRedirect').then((room) => room.SignInPexaRedirect),
);

/** The sign-in screens, which lie over the tabs in the root stack. */
export function getSignInScreens(Stack: ReturnType<typeof createNativeStackNavigator>) {
  return (
    <>
      <Stack.Screen
        name={AUTH_ROUTES.SIGN_IN}
        component={SignIn}
        options={{ title: 'Sign In or Create Account', headerShown: false }}
      />
      <Stack.Screen
        name={AUTH_ROUTES.PEXA_SIGNIN_REDIRECT}
        component={SignInPexaRedirect}
        options={{ title: 'Sign in with Pexa redirect', headerShown: false }}
      />
    </>
  );
}
