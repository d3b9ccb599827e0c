/** What the sign-in pages, the account forms and the step-up window say of a failure. */
export const errorMessages = {
  firstName: 'First name is required',
  lastName: 'Last name is required',
  email: {
    noEmail: 'Email is required',
    noValid: 'Invalid email address',
    alreadyInUse: 'Email is already in use. Please sign in or reset your password.',
    doNotRecognize: 'We do not recognize this email address.',
  },
  phonenumber: {
    noPhone: 'Phone number is required',
    noValid: 'Phone number is invalid',
    alreadyInUse: 'Phone number is already in use',
  },
  birthdate: {
    noDOB: 'Birthday is required',
    noValid: 'Please enter a valid birthday format, mm/dd/yyyy',
    under18: 'You must be 18 or older to create an account.',
  },
  password: {
    noPass: 'Password is required',
    noLength: 'Password must be 8 characters or more',
    noUpperChar: 'Password must contain a combination of uppercase letters',
    noLowerChar: 'Password must contain a combination of lowercase letters',
    noNumber: 'Password must contain a combination of numbers',
    noSpecial: 'Password must contain a combination of special characters',
    noRequirementsMet: 'Password does not meet our requirements.',
  },
  confirmPassword: {
    noPass: 'Re-enter password required',
    noMatch: 'Passwords must match',
    noMatchAlt: 'Passwords don’t match',
  },
  invalidSignIn: 'The combination of email and password does not work, please try again.',
  acceptTerms:
    'You must read and agree to the Privacy Policy, Terms of Service, and Conditions of Sale.',
  noCode: 'Verification code is required',
  invalidCode: 'Verification code is either expired or invalid',
  addressLine1: 'Address line 1 is required',
  addressLine2: 'Address line 2 is required',
  city: 'City is required',
  state: 'State is required',
  zipCode: 'Zip code is required',
  invalidZip: 'Invalid zipcode format',
  country: 'Country is required',
  fieldIsRequired: 'Please fill out this field',
  invalidEntry: 'Invalid entry',
  errorContactSupport: 'Error, please try again or contact support',
  commonAWSError: 'There was an error, please try again',
  stepUp: {
    instructionsStep: {
      tooManyAttempts:
        'Account Verification Attempt Limit Exceeded: You have reached the maximum number of allowed verification attempts. For your security, please wait 15 minutes before trying again',
      requestTimeoutError: 'Your request has timed out. Please try again',
      limitExceeded:
        'The maximum number of verification attempts has been exceeded. Please wait a few minutes before trying again',
      invalidRequest: 'Something went wrong with your request. Please try again',
      networkError: 'Network error, please check your connection and try again',
      serverError: 'An internal server error occurred, please contact support',
      unknownServerError: 'An unknown internal server error occurred, please contact support',
    },
    enterCodeStep: {
      tooManyAttempts:
        'For your security, the maximum number of verification attempts has been exceeded. Please wait 30 minutes before trying again',
      requestTimeoutError: 'Your request has timed out. Please try again',
      invalidCode: 'The code you entered is incorrect. Please check the code and try again',
      expiredCode:
        'The code you entered has expired. Please request a new verification code and try again.',
    },
    default: 'Unknown error, please try again in a few minutes.',
  },
  verificationCode: {
    tooManyAttempts:
      'Too many invalid attempts. Please request a new verification code and try again.',
    requestTimeoutError: 'Your request has timed out. Please try again',
    invalidCode: 'The code you entered is incorrect. Please check the code and try again',
    expiredCode:
      'The code you entered has expired. Please request a new verification code and try again.',
    limitExceeded:
      'The maximum number of verification attempts has been exceeded. Please wait a few minutes before trying again',
    unknownError: 'Unknown error, please try again in a few minutes.',
  },
  recaptcha: {
    notLoaded: 'Recaptcha is not loaded',
  },
  pexaSSO: {
    disconnectAccount: {
      default: 'There was an error, please try again',
    },
    createAccount: {
      default: 'There was an error, please try again',
      userAlreadyExist: 'User already exist, try to sign in again.',
    },
    signIn: {
      default: 'There was an error, please try again',
    },
  },
  sendCode: {
    limitExceeded: 'Too many attempts, please try later.',
  },
};
