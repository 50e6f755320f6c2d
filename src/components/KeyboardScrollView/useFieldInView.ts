import { useEffect, useEffectEvent, useRef, type RefObject } from 'react'
import { Keyboard, TextInput, type ScrollView, type View } from 'react-native'

/**
 * Once the keyboard is up, brings the whole field into view: an iPhone cares for the line with the cursor alone, and the
 * next one would be typed beneath the keyboard. Returns what the scroll view calls when its content has grown.
 */
export function useFieldInView(scrollView: RefObject<ScrollView | null>, covered: number) {
  const last = useRef<{ field?: object; height: number }>({ height: 0 })
  const show = (hasOpened: boolean) =>
    measure(scrollView.current, covered, (page, field) => {
      const growth = last.current.field === field ? page.field.height - last.current.height : 0
      last.current = { field, height: page.field.height }
      const y = hasOpened ? getOffset(page) : getOffsetOfGrown(page, growth)
      if (y > page.offset) scrollView.current?.scrollTo({ y })
    })

  const onOpened = useEffectEvent(() => show(true))
  useEffect(() => {
    // Once the page has made room.
    const listener = Keyboard.addListener('keyboardDidShow', () => setTimeout(() => onOpened(), 100))
    return () => listener.remove()
  }, [])
  return () => {
    if (Keyboard.isVisible()) show(false)
  }
}

/** In layout units. */
interface Page {
  /** How far it is scrolled. */
  offset: number
  /** What can be seen of it at a time. */
  room: number
  /** From its beginning to its end. */
  length: number
  field: { y: number; height: number }
}

/** Between the field and the upper edge. */
const GAP = 16

/** Below the field stands what is wrong with it. */
const MESSAGE = 24

/** Where the whole field is in view, and the form's end with its button, too, if there is room for both. */
export function getOffset({ offset, room, length, field }: Page) {
  const furthest = field.y - GAP
  const toField = getOffsetOfEnd(room, field)
  // Of a field that is higher than that, the phone shows the line with the cursor.
  if (toField > furthest) return offset
  return Math.max(offset, length - room <= furthest ? length - room : toField)
}

/** Follows a field that grows while it is typed in. */
const getOffsetOfGrown = ({ offset, room, field }: Page, growth: number) =>
  Math.min(offset + growth, getOffsetOfEnd(room, field))

const getOffsetOfEnd = (room: number, { y, height }: Page['field']) => y + height + MESSAGE - room

/** Says nothing when the field that is typed in, if any, stands elsewhere. */
function measure(scrollView: ScrollView | null, covered: number, onMeasured: (page: Page, field: object) => void) {
  const content = getContent(scrollView)
  // The types promise one.
  const input = TextInput.State.currentlyFocusedInput() as View | null
  if (!content || !input) return
  input.measureLayout(content, (_x, y, _width, height) =>
    scrollView?.getNativeScrollRef()?.measureInWindow((_left, top, _pageWidth, pageHeight) =>
      content.measureInWindow((_contentLeft, contentTop, _contentWidth, length) => {
        const page = { offset: top - contentTop, room: pageHeight - covered, length, field: { y, height } }
        onMeasured(page, input)
      }),
    ),
  )
}

/** What the scroll view moves. */
export const getContent = (scrollView: ScrollView | null) =>
  (scrollView as WithContent | null)?.getInnerViewRef() ?? undefined

/** The toolkit's types leave this out. */
type WithContent = ScrollView & { getInnerViewRef: () => View | null }
