/** The routes of the sign-in screens in the root stack. */
export const AUTH_ROUTES = {
  SIGN_IN: 'signIn',
  PEXA_SIGNIN_REDIRECT: 'signInPexaRedirect',
} as const;

export const signInScreens: string[] = Object.values(AUTH_ROUTES);

export const AUTH_ROUTE_LINKS = {
  [AUTH_ROUTES.SIGN_IN]: { initialRouteName: '/signIn', path: 'signIn' },
  [AUTH_ROUTES.PEXA_SIGNIN_REDIRECT]: {
    initialRouteName: '/signInPexaRedirect',
    path: 'signInPexaRedirect',
  },
} as const;

/** The pages that the sign-in screens show one at a time; the last three belong to Pexa's return. */
export const AuthPages = {
  EnterEmail: 0,
  SignIn: 1,
  SignUp: 2,
  ResetPassword: 3,
  EnterCode: 4,
  SignInPexa: 5,
  CreatePexaAccount: 6,
  ConfirmPexaLinkAccount: 7,
} as const;

export type AuthPage = (typeof AuthPages)[keyof typeof AuthPages];

/** What every sign-in page is given: which page is shown, and how to show another. */
export interface AuthPageProps {
  authPage: AuthPage;
  setAuthPage: (page: AuthPage) => void;
}
