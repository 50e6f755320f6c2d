import { HeaderHeightContext } from '@react-navigation/elements'
import { useContext, type Ref } from 'react'
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps } from 'react-native'

/** For forms: the field that is being typed in stays above the keyboard, and buttons can be pressed while it is up. */
export function KeyboardScrollView({ style, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const header = useContext(HeaderHeightContext)
  return (
    // iPhones make room in the scroll view itself, browsers in the page.
    <KeyboardAvoidingView
      enabled={Platform.OS === 'android'}
      behavior="padding"
      // It knows its height, not where on the screen it begins.
      keyboardVerticalOffset={header}
      style={{ flex: 1 }}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={[withMessage, style]}
        {...props}
      />
    </KeyboardAvoidingView>
  )
}

/** Browsers scroll to the field alone: what is wrong with it stands below. */
const withMessage: object = Platform.select({ web: { scrollPaddingBottom: 56 }, default: {} })
