const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withPlugins,
  withProjectBuildGradle,
} = require('expo/config-plugins');
const withMainActivity = require('./mainActivity');

/** A local auction house speaks plain HTTP, which Android otherwise refuses outside of debugging. */
const speaksPlainHttp = process.env.EXPO_PUBLIC_AUCTION_HOUSE?.startsWith('http:');

function withManifest(config) {
  return withAndroidManifest(config, ({ modResults, ...rest }) => {
    const queries = modResults.manifest.queries[0].intent;
    // Without it the app can't find out whether the device has a mail program.
    if (!queries.some(({ data }) => data?.[0].$['android:scheme'] === 'mailto')) {
      queries.push({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': 'mailto' } }],
      });
    }
    if (speaksPlainHttp) {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modResults);
      application.$['android:usesCleartextTraffic'] = 'true';
    }
    return { modResults, ...rest };
  });
}

/** The app has no dark design: native fields and dialogs would show theirs in the middle of it. */
function withLightTheme(config) {
  return withAndroidStyles(config, ({ modResults, ...rest }) => {
    const theme = modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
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

/** By itself the library of the feature flags is compiled for Android 12, which others refuse. */
function withOneAndroidVersion(config) {
  return withProjectBuildGradle(config, ({ modResults, ...rest }) => {
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc: 'ext.ExperimentReactNativeClient_compileSdkVersion = ext.compileSdkVersion',
      tag: 'velmor-android-version',
      // This sets the version of the project.
      anchor: /^apply plugin: "expo-root-project"$/,
      offset: 1,
      comment: '//',
    });
    return { modResults: { ...modResults, contents }, ...rest };
  });
}

/** What the generated project needs beyond what Expo and the packages write into it. */
module.exports = (config) =>
  withPlugins(config, [
    withManifest,
    withLightTheme,
    withMainActivity,
    withJavaForOlderPhones,
    withOneAndroidVersion,
  ]);
