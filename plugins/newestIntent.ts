// After hours in the background Android ends the app but keeps its task. On the return it starts the app with the
// intent that began the task, whose link or notification was opened long ago, and hands the new one over before the
// scripts run, when nobody listens.
import { AndroidConfig, CodeGenerator, type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const imports = [
  "android.content.Intent",
  "expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener",
];

const members = `
  private val forgetIntent: () -> Unit = { setIntent(Intent()) }

  override fun onNewIntent(intent: Intent) {
    // Scripts that start later ask the activity for the link; the notification has to be kept for them.
    setIntent(intent)
    if (reactHost?.currentReactContext == null) ExpoNotificationLifecycleListener().onNewIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onDestroy() {
    reactHost?.removeBeforeDestroyListener(forgetIntent)
    super.onDestroy()
  }
`;

const atCreation = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) forgetIntent()
    // The scripts can also be started anew from inside the app.
    reactHost?.addBeforeDestroyListener(forgetIntent)
`;

const withNewestIntent: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const insert = (src: string, tag: string, newSrc: string, anchor: RegExp, offset: number) =>
      CodeGenerator.mergeContents({ src, tag, newSrc, anchor, offset, comment: "  //" }).contents;

    const withImports = AndroidConfig.CodeMod.addImports(mod.modResults.contents, imports, false);
    const withMembers = insert(withImports, "newest-intent", members, /^class MainActivity/, 1);
    mod.modResults.contents = insert(withMembers, "first-intent", atCreation, /super\.onCreate\(null\)/, 0);
    return mod;
  });

export default withNewestIntent;
