const { existsSync } = require('node:fs');
const { siteOrigin } = require('./settings/deployment.json');

/**
 * The messaging project's settings file. The native project is made without messaging when it is
 * missing, so that the app can be built before the project exists.
 */
const googleServicesFile = process.env.GOOGLE_SERVICES_FILE;
const hasGoogleServices = Boolean(googleServicesFile && existsSync(googleServicesFile));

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
    // Links to the web site open the app.
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: new URL(siteOrigin).host }],
      },
    ],
    versionCode: 1,
    ...(hasGoogleServices ? { googleServicesFile } : {}),
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#000000' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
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
    ...(hasGoogleServices ? ['@react-native-firebase/app'] : []),
  ],
};
