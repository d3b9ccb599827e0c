import { errorMessages } from './errorMessages';
import { pages } from './pages';

/** The texts of signing in and of proving who one is. */
export const en = {
  auth: {
    changePasswordModal: {
      title: 'Change your password',
      fields: {
        current: {
          label: 'Current Password',
          placeholder: 'Password',
          requiredError: 'Current password is required',
        },
        newPassword: {
          label: 'New Password',
          placeholder: 'Password',
        },
        confirmPassword: {
          label: 'Confirm Password',
          placeholder: 'Password',
        },
      },
      instructions:
        'Password must contain at least 8+ characters, including 1 uppercase letter, 1 lowercase letter, 1 special character, and 1 number.',
      submit: 'Save',
      successToast: 'Your password has been changed',
    },
    stepUpModal: {
      instructionsStep: {
        title: 'Verify Account',
        instructions: 'For your security, we need to make sure it’s really you.',
        emailInstructions: 'We’ll email you at {{email}} with a security code.',
        primaryButton: 'Email me',
      },
      enterCodeStep: {
        title: 'Enter Security Code',
        resendTimeout: 'You can resend the code in {{timer}} seconds.',
        stillNoCode: 'Still no code?',
      },
      successToast: 'Account successfully verified',
    },
    pexaSSO: {
      settings: {
        pexaAccount: 'Pexa Account',
        linked: 'Linked',
        unlinked: 'Unlinked',
        unlinkButton: 'Unlink',
        linkButton: 'Link',
      },
      disconnectModal: {
        title: 'Unlink Pexa Account',
        confirm: 'Unlink your Pexa account from Velmor?',
        consequence:
          "Are you sure you want to unlink your Pexa account from your Velmor account? If you continue, you'll need to sign in with your Velmor credentials instead.",
        primaryButton: 'Unlink',
      },
      codeSubTitle: 'Enter the six-digit code to sign into Velmor with your Pexa account.',
    },
    authKeys: {
      labels: {
        firstName: 'First Name',
        lastName: 'Last Name',
        email: 'Email',
        phonenumber: 'Phone Number',
        password: 'Password',
        confirmPassword: 'Confirm Password',
        enterCode: 'Enter verification code',
        saveId: 'remember me',
        name: 'Name',
        address: 'Address',
        address2: 'Address 2',
        city: 'City',
        state: 'State',
        country: 'Country/Province',
        zipCode: 'Zip Code',
      },
      helperText: {
        passwordRequirements:
          'Password must contain at least 8+ characters, including 1 uppercase letter, 1 lowercase letter, 1 special character, and 1 number.',
        resetPasswordRequirement: 'The new password cannot be any of your previous passwords.',
        continueAgreement: 'By continuing, you agree to Velmor’s',
        userAgreement: 'User Agreement',
        privacyNotice: 'User Privacy Notice',
      },
      bannerMessages: {
        passwordExpiredReset: 'Your password has expired and must be reset.',
        passwordSuccess: 'You successfully updated your password.',
      },
      errorMessages,
      ...pages,
    },
  },
};
