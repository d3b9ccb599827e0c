export interface IdentitySettings {
  region: string;
  userPoolId: string;
  identityPoolId: string;
  clientId: string;
  /** Only where they aren't the service's own. */
  userPoolEndpoint?: string;
  identityPoolEndpoint?: string;
  hostedPages: {
    authorizationEndpoint: string;
    tokenEndpoint: string;
    scopes: string[];
  };
  /** Where the files of the tenant are. */
  bucket: string;
}

let settings: IdentitySettings | undefined;

/** Only keeps the settings: they are used when somebody needs the identity service. */
export function configureIdentity(given: IdentitySettings): void {
  settings = given;
}

export function getIdentitySettings(): IdentitySettings {
  if (!settings) throw new Error('The identity service is not configured');
  return settings;
}
