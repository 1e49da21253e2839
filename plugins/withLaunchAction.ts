import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

const performAction = `
  public override func application(
    _ application: UIApplication,
    performActionFor shortcutItem: UIApplicationShortcutItem,
    completionHandler: @escaping (Bool) -> Void
  ) {
    _ = ExpoQuickActionsAppDelegate().application(
      application,
      didFinishLaunchingWithOptions: [.shortcutItem: shortcutItem]
    )
    super.application(application, performActionFor: shortcutItem, completionHandler: completionHandler)
  }
`;

/**
 * Passes on the action of the icon's menu that launched the app. An app with scenes no longer gets it in the launch
 * options, the only place where expo-quick-actions looks for it. Remove this once the library supports scenes.
 */
const withLaunchAction: ConfigPlugin = (config) =>
  withAppDelegate(config, (mod) => {
    mod.modResults.contents = mod.modResults.contents
      .replace('internal import Expo\n', '$&internal import ExpoQuickActions\n')
      .replace('}\n\nclass ReactNativeDelegate', `${performAction}$&`);
    return mod;
  });

export default withLaunchAction;
