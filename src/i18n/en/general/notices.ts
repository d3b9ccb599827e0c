/*
 * Holds the English texts for app-wide notices, the sign-in notice shown before an item is
 * submitted, the prompt to update the app and the screen for an unexpected error. They are plain
 * constants, built once when the module loads. Just the error fallback depends on the deployment:
 * it takes its support address from the settings at that moment, so a later change to the settings
 * does not reach it.
 */
import { settings } from '../../../config/deployment/settings';

/**
 * `passwordUpdateRequired` ends with a space so that more text can follow it directly; without the
 * space, the next sentence would run into the full stop.
 */
export const messages = {
  globalMessage: {
    policyUpdates: 'policy updates',
    addToWatchlist: 'Lot added to watch list',
    error: 'Sorry, there was an error on our end. Please refresh and try again.',
    errorWithLogout: 'There was an error with logout, please log out again',
    fetchingUserInfo: 'Fetching User Info',
    loggingOutUser: 'Signing you out. Come back later',
    removeFromWatchlist: 'Lot removed from watch list',
    paymentPolicy: 'Payment Policy',
    signedOut: 'You were signed out. Please sign in again.',
    unknownOutcome: "We don't know yet whether this went through.",
    updates: 'Updates',
    passwordUpdateRequired: 'Password Update Required. ',
  },
};

export const itemSubmission = {
  error: {
    noLoginErrorHeading: 'Must be signed in to submit an item',
    noLoginErrorSubheading: 'Not ready to sign up? Contact us here to discuss consignment options.',
  },
};

export const updateApp = {
  heading: 'Welcome Back',
  text: "A new version of the Velmor app is ready. Please tap the button below to download the latest app version. Note: in order to sign in after updating the app, we'll guide you through resetting your password.",
};

/**
 * `errorText` stops after "to" without a full stop, because the sentence is completed by the
 * address in `email`. The two `\n` in it leave a blank line between the paragraphs, provided that
 * the place that shows the text keeps line breaks. `emailLink` takes the same setting as `email`,
 * so the address that is read and the one that is written to stay the same. In a `mailto:` link,
 * `&` separates the fields, so an unescaped `&` within the subject or the body would cut that text
 * short.
 */
export const fallback = {
  email: settings.supportEmail,
  errorText:
    'An unexpected error occurred. Please restart the app to continue.\n\nIf the error persists, please send a screenshot of this page to',
  emailLink: `mailto:${settings.supportEmail}?subject=Velmor Mobile App Error&body=Please attach error screenshot and describe what you were doing when the error happened: `,
};
