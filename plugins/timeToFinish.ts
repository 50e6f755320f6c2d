import { CodeGenerator, withAppDelegate, type ConfigPlugin } from 'expo/config-plugins'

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
  withAppDelegate(config, ({ modResults, ...rest }) => {
    const place = { anchor: /public override func application\(/, offset: 0, comment: '//' }
    const { contents } = CodeGenerator.mergeContents({
      tag: 'time to finish',
      src: modResults.contents,
      newSrc: code,
      ...place,
    })
    return { ...rest, modResults: { ...modResults, contents } }
  })

export default timeToFinish
