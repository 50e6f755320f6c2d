import { withMainActivity, type ConfigPlugin } from 'expo/config-plugins'
import { insertCode } from './insertCode'

const latest = `  // A link that is tapped while the app comes back, after the system has ended it, is found only here.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`

const followed = `    // Brought back from the recent apps or after the system has ended it, the app still holds the link or push message that
    // had once started it: the resident would be led there again, into another home, too, and a message that was tapped
    // just then would be lost behind the old one.
    val fromRecentApps = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || fromRecentApps) {
      intent.data = null
      intent.removeExtra("google.message_id")
    }`

/** Android names what has opened the app, a link or a push message, as long as the app is among the recent ones. */
const openedOnce: ConfigPlugin = (config) =>
  withMainActivity(
    config,
    insertCode(
      { tag: 'followed links', code: followed, anchor: /^ {4}super\.onCreate\(null\)$/ },
      { tag: 'latest link', code: latest, anchor: /^class MainActivity : ReactActivity\(\) \{$/, offset: 1 },
    ),
  )

export default openedOnce
