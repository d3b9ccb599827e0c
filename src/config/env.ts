/*
 * Gathers the deployment's settings and the endpoints into the one object that describes the app's
 * environment. It is computed on first import, after the settings have chosen between the deployed
 * services and a local auction house. That choice changes the addresses but not `name`, which
 * stays 'PROD' and also selects the default consignment director.
 */
import { endpoints } from './deployment/endpoints';
import { settings } from './deployment/settings';

const { companyId, identity, signInDomain, signInOrigin, siteOrigin, vaultPartner } = settings;
/**
 * All four app redirects use this, for development and production alike. Cognito accepts only
 * redirect addresses registered for the client, so a change here must be made there too.
 */
const appScheme = 'velmor-app://';

/** The environment that this build of the app works in. It never changes at run time. */
export const env = {
  name: 'PROD',
  envURL: siteOrigin,
  osanoScriptUrl: settings.consentScript,
  header: { company_id: companyId },
  cloudFrontURL: settings.assetsOrigin,
  cognito: {
    REGION: identity.region,
    IDENTITY_POOL_ID: identity.identityPoolId,
    BUCKET: companyId,
    USER_POOL_ID: identity.userPoolId,
    APP_CLIENT_ID: identity.clientId,
    FEDERATED_SIGN_IN_DOMAIN: `cognito-idp.${identity.region}.amazonaws.com/${identity.userPoolId}`,
    OAUTH: {
      domain: signInDomain,
      scope: ['email', 'openid', 'profile', 'aws.cognito.signin.user.admin'],
      clientId: identity.clientId,
      responseType: 'code',
      oldResponseType: 'token',
      redirectSignIn: `${siteOrigin}/signInPexaRedirect`,
      redirectSignOut: `${siteOrigin}/login-redirect/logout`,
      appRedirectURIDevelopment: appScheme,
      appRedirectURIProduction: appScheme,
      appLogoutRedirectProduction: appScheme,
      appLogoutRedirectDevelopment: appScheme,
      identityProviderDesktop: 'Okta',
      identityProviderApp: 'okta-mobile',
    },
  },
  TRID: {
    tarrowIDSignOut: `${signInOrigin}/logout?client_id=${identity.clientId}&logout_uri=${encodeURIComponent(vaultPartner.signOut)}`,
    account: vaultPartner.account,
    cognitoToken: `${signInOrigin}/oauth2/token`,
    cognitoAuthorize: `${signInOrigin}/oauth2/authorize`,
  },
  tarrow: { collection: vaultPartner.collection },
  aws: {
    pubsub_region: identity.region,
    pubsub_endpoint: `${settings.liveUpdatesOrigin}/mqtt`,
  },
  amplitude: { apiKey: settings.productAnalyticsKey },
  firebaseConfig: settings.messaging,
  recaptcha: { siteKeys: settings.captchaSiteKeys },
  api: endpoints,
};
