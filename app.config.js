const { existsSync } = require('node:fs');
const withNativeProject = require('./plugins/nativeProject');
const { siteOrigin } = require('./settings/deployment.json');

/**
 * The messaging project's settings file. The native project is made without messaging when none is
 * named, so that the app can be built before the project exists.
 */
const googleServicesFile = process.env.GOOGLE_SERVICES_FILE;
if (googleServicesFile && !existsSync(googleServicesFile)) {
  throw new Error(`GOOGLE_SERVICES_FILE names a file that doesn't exist: ${googleServicesFile}`);
}

/** Pages of the site that the app shows. Links to the others stay in the browser. */
const pages = ['/', '/buy', '/signIn', '/signInPexaRedirect'];
const pagesBelow = [
  '/buy/',
  '/item/',
  '/fixed-price/',
  '/account/',
  '/checkout/',
  '/confirmation/',
  '/login-redirect/',
];
const site = { scheme: 'https', host: new URL(siteOrigin).host };

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Velmor',
  slug: 'velmor-app',
  scheme: ['velmor-app', site.host],
  version: '1.0.0',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  icon: './assets/icon.png',
  android: {
    package: 'com.velmor.app',
    // Without its tokens, which a backup leaves out, a restored session would be of no use.
    allowBackup: false,
    blockedPermissions: [
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.VIBRATE',
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [
          ...pages.map((path) => ({ ...site, path })),
          ...pagesBelow.map((pathPrefix) => ({ ...site, pathPrefix })),
        ],
      },
    ],
    versionCode: 1,
    ...(googleServicesFile ? { googleServicesFile } : {}),
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#000000' },
  },
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    withNativeProject,
    ['expo-splash-screen', { image: './assets/splash.png', backgroundColor: '#000000' }],
    'expo-secure-store',
    'expo-font',
    'expo-web-browser',
    'expo-image',
    'expo-asset',
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: 'merchant.com.velmor-app', enableGooglePay: false },
    ],
    ...(googleServicesFile ? ['@react-native-firebase/app'] : []),
  ],
};
