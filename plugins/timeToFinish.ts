import { withAppDelegate, type ConfigPlugin } from 'expo/config-plugins'
import { insertCode } from './insertCode'

const code = `  // What the resident has tapped on the way out, such as away mode, takes some seconds.
  public override func applicationDidEnterBackground(_ application: UIApplication) {
    super.applicationDidEnterBackground(application)
    var task = UIBackgroundTaskIdentifier.invalid
    let end = {
      application.endBackgroundTask(task)
      task = .invalid
    }
    task = application.beginBackgroundTask(expirationHandler: end)
    DispatchQueue.main.asyncAfter(deadline: .now() + 20, execute: end)
  }
`

/** An iPhone stops an app that is left almost at once, unless it asks for time. */
const timeToFinish: ConfigPlugin = (config) =>
  withAppDelegate(config, insertCode({ tag: 'time to finish', code, anchor: /public override func application\(/ }))

export default timeToFinish
