import { useMergedRef } from '@habitra/hooks'
import { ShowMessage } from '@habitra/native-ui'
import { HeaderHeightContext } from '@react-navigation/elements'
import { useContext, useRef, type Ref, type RefObject } from 'react'
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  useWindowDimensions,
  type ScrollViewProps,
  type View,
} from 'react-native'

/**
 * For forms: the field that is being typed in stays above the keyboard, buttons can be pressed while it is up, and what
 * is wrong comes into view.
 */
export function KeyboardScrollView({ ref, style, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const header = useContext(HeaderHeightContext)
  const scrollView = useRef<ScrollView>(null)
  return (
    <ShowMessage value={useShowMessage(scrollView, header)}>
      {/* iPhones make room in the scroll view itself, browsers in the page. */}
      <KeyboardAvoidingView
        enabled={Platform.OS === 'android'}
        behavior="padding"
        // It knows its height, not where on the screen it begins.
        keyboardVerticalOffset={header}
        style={{ flex: 1 }}
      >
        <ScrollView
          ref={useMergedRef(scrollView, ref)}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          style={[withMessage, style]}
          {...props}
        />
      </KeyboardAvoidingView>
    </ShowMessage>
  )
}

/** Browsers scroll to the field alone: what is wrong with it stands below. */
const withMessage: object = Platform.select({ web: { scrollPaddingBottom: 56 }, default: {} })

/** Room above a message for the field that it belongs to. */
const FIELD = 160

function useShowMessage(scrollView: RefObject<ScrollView | null>, header = 0) {
  const { height: bottom } = useWindowDimensions()
  const isAsked = useRef(false)
  return (message: View) => {
    if (isAsked.current) return
    isAsked.current = true
    setTimeout(() => (isAsked.current = false))
    message.measureInWindow((_left, top, _width, height) => {
      // A phone's keyboard covers up to half of the window.
      const end = Keyboard.isVisible() ? bottom / 2 : bottom
      if (top > header && top + height < end) return
      const content = (scrollView.current as WithContent | null)?.getInnerViewRef()
      if (!content) return
      message.measureLayout(content, (_x, y) => scrollView.current?.scrollTo({ y: Math.max(0, y - FIELD) }))
    })
  }
}

/** The toolkit's types leave this out. */
type WithContent = ScrollView & { getInnerViewRef: () => View | null }
