import { withAppDelegate, withPlugins, type ConfigPlugin } from 'expo/config-plugins'
import { insertCode } from './insertCode'

interface Keys {
  appId: string
  androidApiKey: string
  iosApiKey: string
}

const code = `
  // Where the chat sends support's replies while the app is closed.
  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    IntercomModule.setDeviceToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }`

/** The chat's own plug-in starts it with the app, but doesn't know how an app in Swift learns of its address for messages. */
const supportChat: ConfigPlugin<Keys> = (config, keys) =>
  withAppDelegate(
    withPlugins(config, [['@intercom/intercom-react-native', keys]]),
    // Behind the app's start, for which the chat's plug-in takes the first function that looks like it.
    insertCode({ tag: 'support chat', code, anchor: /return super\.application\(.*didFinishLaunching/, offset: 2 }),
  )

export default supportChat
