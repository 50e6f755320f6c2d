import { CodeGenerator, withAppDelegate, withPlugins, type ConfigPlugin } from 'expo/config-plugins'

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
  withAppDelegate(withPlugins(config, [['@intercom/intercom-react-native', keys]]), ({ modResults, ...rest }) => {
    // Behind the app's start, for which the chat's plug-in takes the first function that looks like it.
    const place = { anchor: /return super\.application\(.*didFinishLaunching/, offset: 2, comment: '//' }
    const { contents } = CodeGenerator.mergeContents({
      tag: 'support chat',
      src: modResults.contents,
      newSrc: code,
      ...place,
    })
    return { ...rest, modResults: { ...modResults, contents } }
  })

export default supportChat
