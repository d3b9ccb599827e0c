export interface Credentials {
  email: string;
  password: string;
}

export interface SignUpValues extends Credentials {
  givenName: string;
  familyName: string;
  phoneNumber: string;
}

/** What the server knows about an e-mail address before anybody is signed in. */
export interface UserStatusResponse {
  /** The account needs a new password before it can be signed in to. */
  forceChangePassword?: boolean;
  emailVerified?: boolean;
  /** Missing for accounts from before the identity migration. */
  velmorVersion?: string;
}
