import { useMergedRef } from '@habitra/hooks'
import { ShowMessage } from '@habitra/native-ui'
import { useRef, useState, type Ref, type RefObject } from 'react'
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  useWindowDimensions,
  View,
  type ScrollViewProps,
} from 'react-native'
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight'
import { getContent, useFieldInView } from './useFieldInView'

/**
 * For forms: the field that is being typed in stays above the keyboard, as does the button at the foot of a short one;
 * buttons can be pressed while the keyboard is up, and what is wrong comes into view.
 */
export function KeyboardScrollView({ ref, style, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const scrollView = useRef<ScrollView>(null)
  const frame = useRef<View>(null)
  // Below the header, and on a screen without one below the phone's own bar.
  const [top, setTop] = useState(0)
  const keyboard = useKeyboardHeight()
  // An iPhone lets one scroll further, but moves nothing up.
  const covered = Platform.OS === 'ios' ? keyboard : 0
  const onContentSizeChange = useFieldInView(scrollView, covered)
  return (
    <ShowMessage value={useShowMessage(scrollView, top)}>
      <View
        ref={frame}
        onLayout={() => frame.current?.measureInWindow((_left, newTop) => setTop(newTop))}
        style={{ flex: 1 }}
      >
        {/* iPhones make room in the scroll view itself, browsers in the page. */}
        <KeyboardAvoidingView
          enabled={Platform.OS === 'android'}
          behavior="padding"
          // It knows where it begins in the view around it, not on the screen.
          keyboardVerticalOffset={top}
          style={{ flex: 1 }}
        >
          <ScrollView
            ref={useMergedRef(scrollView, ref)}
            automaticallyAdjustKeyboardInsets
            keyboardShouldPersistTaps="handled"
            onContentSizeChange={onContentSizeChange}
            // It makes a page that fills the window lower, and leaves a longer one as it is.
            style={[withMessage, style, covered > 0 && { paddingBottom: covered }]}
            {...props}
          />
        </KeyboardAvoidingView>
      </View>
    </ShowMessage>
  )
}

/**
 * Browsers scroll to the line with the cursor alone: below it are the rest of a text area, with the button beside its foot,
 * and what is wrong with the field.
 */
const withMessage: object = Platform.select({ web: { scrollPaddingBottom: 96 }, default: {} })

/** Room above a message for the field that it belongs to. */
const FIELD = 160

function useShowMessage(scrollView: RefObject<ScrollView | null>, pageTop: number) {
  const { height: bottom } = useWindowDimensions()
  const isAsked = useRef(false)
  return (message: View) => {
    if (isAsked.current) return
    isAsked.current = true
    setTimeout(() => (isAsked.current = false))
    message.measureInWindow((_left, top, _width, height) => {
      // A phone's keyboard covers up to half of the window.
      const end = Keyboard.isVisible() ? bottom / 2 : bottom
      if (top > pageTop && top + height < end) return
      const content = getContent(scrollView.current)
      if (!content) return
      message.measureLayout(content, (_x, y) => scrollView.current?.scrollTo({ y: Math.max(0, y - FIELD) }))
    })
  }
}
