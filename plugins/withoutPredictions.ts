import { CodeGenerator, withAppDelegate, type ConfigPlugin } from 'expo/config-plugins'

const start = `    for name in [UITextField.textDidBeginEditingNotification, UITextView.textDidBeginEditingNotification] {
      NotificationCenter.default.addObserver(self, selector: #selector(endPredictions), name: name, object: nil)
    }`

const code = `  // The toolkit takes the words that are predicted, in grey behind the cursor, for typed ones: they would be sent along.
  @objc func endPredictions(_ notification: Notification) {
    guard #available(iOS 17.0, *) else { return }
    if let field = notification.object as? UITextField, field.autocorrectionType != .no, field.inlinePredictionType != .no {
      field.inlinePredictionType = .no
      field.reloadInputViews()
    }
    if let field = notification.object as? UITextView, field.autocorrectionType != .no, field.inlinePredictionType != .no {
      field.inlinePredictionType = .no
      field.reloadInputViews()
    }
  }
`

const insert = (tag: string, newSrc: string, anchor: RegExp, offset: number, src: string) =>
  CodeGenerator.mergeContents({ tag, src, newSrc, anchor, offset, comment: '//' }).contents

/** An iPhone's text fields hold what the resident has typed, and nothing else. */
const withoutPredictions: ConfigPlugin = (config) =>
  withAppDelegate(config, ({ modResults, ...rest }) => {
    const started = insert('without predictions', start, /\) -> Bool \{/, 1, modResults.contents)
    const contents = insert('end predictions', code, /public override func application\(/, 0, started)
    return { ...rest, modResults: { ...modResults, contents } }
  })

export default withoutPredictions
