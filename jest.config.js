module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src'],
  setupFiles: ['<rootDir>/jest.setup.ts'],
  // The first drawing of a large form loads much, which takes its time on a busy machine.
  testTimeout: 60_000,
  moduleNameMapper: {
    // Outside services and device facilities: their browser versions run without a phone.
    '^(.*)/platform/(payments|captcha|messaging|analytics|featureFlags|files|links|splash|device|secureStorage|webView|share)$':
      '$1/platform/$2.web',
    '^\\.\\./secureStorage$': '<rootDir>/src/platform/secureStorage.web',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|immer|react-redux|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@sentry/react-native|native-base|react-native-svg|@legendapp|aws-amplify|@aws-amplify|flatted|react-native-toast-message|react-native-ui-datepicker|react-native-zoom-toolkit|uuid))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};
