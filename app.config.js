const { existsSync } = require('node:fs');
const { AndroidConfig, withAndroidManifest, withAppBuildGradle } = require('expo/config-plugins');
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

/** A local auction house speaks plain HTTP, which Android otherwise refuses outside of debugging. */
const speaksPlainHttp = process.env.EXPO_PUBLIC_AUCTION_HOUSE?.startsWith('http:');

function withOwnManifest(config) {
  return withAndroidManifest(config, ({ modResults, ...rest }) => {
    // Without it the app can't find out whether the device has a mail program.
    modResults.manifest.queries[0].intent.push({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'mailto' } }],
    });
    if (speaksPlainHttp) {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modResults);
      application.$['android:usesCleartextTraffic'] = 'true';
    }
    return { modResults, ...rest };
  });
}

/** The captcha library uses parts of Java that older phones lack. The build adds them. */
const javaForOlderPhones = `
android { compileOptions { coreLibraryDesugaringEnabled true } }
dependencies { coreLibraryDesugaring 'com.android.tools:desugar_jdk_libs:2.1.3' }
`;

function withJavaForOlderPhones(config) {
  return withAppBuildGradle(config, ({ modResults, ...rest }) => {
    // A project that is kept has them from the last time.
    const isThere = modResults.contents.includes(javaForOlderPhones);
    const contents = modResults.contents + (isThere ? '' : javaForOlderPhones);
    return { modResults: { ...modResults, contents }, ...rest };
  });
}

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Velmor',
  slug: 'velmor-app',
  scheme: 'velmor-app',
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
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    withOwnManifest,
    withJavaForOlderPhones,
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
