/** Titles and sentences of the sign-in pages. Blanks at the edges join pieces of a sentence. */
export const pages = {
  enterEmailPageKeys: {
    formTitle: 'Welcome to Velmor',
    signInOrCreateAccount: 'Sign in or create an account by entering your email below.',
    signInOrCreateAccountWithPexaSSO:
      'Sign in or create an account by entering your email below, or via your Pexa account.',
  },
  signUpPageKeys: {
    formTitle: 'Create an account',
  },
  signInPageKeys: {
    formTitle: 'Welcome Back',
  },
  enterCodePageKeys: {
    formTitle: 'Enter the code',
    enterVerificationText: 'We sent a verification code to {{email}}',
    confirmCodeSent: 'code sent successfully',
    confirmCodeError: 'could not send code',
  },
  verifyAccountPageKeys: {
    formTitle: 'Verify account details',
    nameTitle: 'Name',
    emailTitle: 'Email',
    phoneNumberTitle: 'Phone Number',
    agreementSection1: "By continuing, you agree to Velmor's ",
    agreementSection2: 'User Agreement',
    agreementSection3: ' and ',
    agreementSection4: 'User Privacy Notice',
    createAccountCTA: 'Create Account',
  },
  resetPasswordPageKeys: {
    formTitle: 'Reset your password',
    resetPasswordInstructions:
      'Enter the email address you used when you joined and we’ll send you instructions to reset your password.',
  },
  createNewPasswordPageKeys: {
    formTitle: 'Create a new password',
  },
};
