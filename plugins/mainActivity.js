/**
 * Adds Kotlin code to the main activity of the generated Android project, as an Expo config
 * plugin. Three pieces of source are kept as strings and merged into the file's text one after the
 * other, each at a line that a pattern finds. They depend on each other: the piece for the start
 * calls a method from another, and both need the imports.
 */
const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const imports = `import android.content.Intent
import android.content.pm.ActivityInfo
import android.content.res.Configuration`;

/**
 * This has to run before super.onCreate, so that whatever starts there already finds the replaced
 * intent.
 */
const atStart = `    // Whoever comes back to the app has followed the link that once started it.
    val isFromRecentApps = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) intent = Intent(Intent.ACTION_MAIN)
    letTabletsTurn(resources.configuration)`;

/**
 * The smallest width stays the same however the device is held: 600 dp may turn, 599 stays
 * upright.
 */
const methods = `  /** The app asks for its link when it is ready: a newer one may have come until then. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  /** A device that unfolds becomes a tablet. */
  override fun onConfigurationChanged(newConfig: Configuration) {
    super.onConfigurationChanged(newConfig)
    letTabletsTurn(newConfig)
  }

  /** The manifest holds phones upright. */
  private fun letTabletsTurn(device: Configuration) {
    requestedOrientation =
      if (device.smallestScreenWidthDp >= 600) ActivityInfo.SCREEN_ORIENTATION_UNSPECIFIED
      else ActivityInfo.SCREEN_ORIENTATION_PORTRAIT
  }
`;

/** What is added to the activity, and the line that it stands before (0) or behind (1). */
const additions = [
  { tag: 'imports', newSrc: imports, anchor: /^import android\.os\.Build$/, offset: 0 },
  { tag: 'methods', newSrc: methods, anchor: /^class MainActivity/, offset: 1 },
  { tag: 'start', newSrc: atStart, anchor: /super\.onCreate\(/, offset: 0 },
];

/** Links are followed once, the newest first, and tablets turn. */
module.exports = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    // Each piece is merged into the result of the one before. Its tag marks the block, by which a
    // later run finds it again instead of adding it twice.
    const contents = additions.reduce(
      (src, { tag, ...addition }) =>
        CodeGenerator.mergeContents({ src, tag: `velmor-${tag}`, comment: '//', ...addition })
          .contents,
      modResults.contents,
    );
    return { modResults: { ...modResults, contents }, ...rest };
  });
