import { withAppDelegate, type ConfigPlugin } from 'expo/config-plugins'
import { insertCode } from './insertCode'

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

/** An iPhone's text fields hold what the resident has typed, and nothing else. */
const withoutPredictions: ConfigPlugin = (config) =>
  withAppDelegate(
    config,
    insertCode(
      { tag: 'without predictions', code: start, anchor: /\) -> Bool \{/, offset: 1 },
      { tag: 'end predictions', code, anchor: /public override func application\(/ },
    ),
  )

export default withoutPredictions
