import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const keepLaunchIntent = `
  private var hasResumed = false

  override fun onResume() {
    super.onResume()
    hasResumed = true
  }

  override fun onNewIntent(intent: android.content.Intent) {
    if (!hasResumed) setIntent(intent)
    super.onNewIntent(intent)
  }
}
`;

/**
 * Lets a link open its page when Android has ended the app in the background. The activity then starts again with the
 * intent of its first start, where React Native looks for a link, and gets the new one before React Native can listen.
 * Later intents do reach the listeners: keeping those too would open their links again when the activity is recreated.
 * Remove this once React Native keeps the intent itself.
 */
const withLaunchLink: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = mod.modResults.contents.replace(/}\s*$/, keepLaunchIntent);
    return mod;
  });

export default withLaunchLink;
