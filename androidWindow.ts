import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withMainActivity } from 'expo/config-plugins';

const KEEP_UPRIGHT = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/**
 * Android gives the app the same link again when it rebuilds the window, and when the customer comes back by the list
 * of recent apps. But a link should be followed only once. A link that wakes a killed app comes as a second intent.
 */
const links: [string, string][] = [
  [
    'super.onCreate(null)',
    `val fromHistory = ((intent?.flags ?: 0) and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (fromHistory || savedInstanceState != null) intent?.data = null
    super.onCreate(null)
  }

  override fun onNewIntent(intent: Intent) {
    if (reactHost?.currentReactContext == null) setIntent(intent)
    super.onNewIntent(intent)`,
  ],
  ['import android.os.Build\n', 'import android.content.Intent\nimport android.os.Build\n'],
];

/** What Expo has no settings for in the app's one window. */
export default function withAndroidWindow(config: ExpoConfig) {
  const withLinks = withMainActivity(config, (mod) => {
    for (const [before, after] of links) {
      if (!mod.modResults.contents.includes(before)) throw new Error(`No ${before} in the native project`);
      mod.modResults.contents = mod.modResults.contents.replace(before, after);
    }
    return mod;
  });
  // From Android 16 on tablets and unfolded phones turn the app, whatever its orientation says.
  return withAndroidManifest(withLinks, (mod) => {
    const property = [{ $: { 'android:name': KEEP_UPRIGHT, 'android:value': 'true' } }];
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults), { property });
    return mod;
  });
}
