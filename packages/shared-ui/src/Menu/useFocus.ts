import { useWebEvent } from '@habitra/hooks'
import { useEffect, useState, type RefObject } from 'react'
import { Platform } from 'react-native'
import { useNavigationHook } from '../Platform'
import type { MenuOption } from './types'

interface FocusOptions {
  /** Those of all sections in one list. */
  options: readonly MenuOption[]
  visible: boolean
  onClose: () => void
  /** Whether the Backspace key leaves what an option shows. */
  backspaceReturn?: boolean
  /** The view around the rows. */
  ref: RefObject<unknown>
}

/** Milliseconds. What opens above a closing menu doesn't show on iPhones, and loses the focus in browsers. */
const GONE_AFTER = 350

/** Where in a menu the keyboard is, and which option has been chosen. */
export function useFocus({ options, visible, onClose, backspaceReturn = true, ref }: FocusOptions) {
  const navigator = useNavigationHook()
  const [chosen, setChosen] = useState(-1)
  const [focused, setFocused] = useState(-1)
  const onBack = () => {
    setChosen(-1)
    setFocused(-1)
  }

  // A menu that is opened again begins with its list.
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) onBack()
  }

  const selected = options[chosen]
  const isListing = selected?.render === undefined
  useEffect(() => {
    if (visible && isListing) focusRow(ref.current, focused)
  }, [ref, visible, isListing, focused])

  const onPress = (position: number) => {
    const option = options[position]
    setChosen(position)
    setFocused(-1)
    if (!option || option.render !== undefined) return option?.onPress?.()
    onClose()
    setTimeout(() => {
      // In the browser the row is a link.
      if (option.to && Platform.OS !== 'web') navigator?.navigate(option.to)
      option.onPress?.()
    }, GONE_AFTER)
  }

  useWebEvent(ref, 'keydown', (event) => {
    const next = isListing ? findNext(event, focused, options.length) : undefined
    if (next !== undefined && isPastEnd(event, focused, options.length) && !isAlone(ref.current)) {
      setFocused(-1) // From the list itself the browser goes on to what stands above or below it.
    } else if (next !== undefined) {
      event.preventDefault() // The browser would take a step of its own, too.
      setFocused(next)
    } else if (event.key === 'Escape') {
      event.preventDefault()
      event.stopPropagation() // The layer around the menu would close it again.
      onClose()
    } else if (event.key === 'Backspace' && backspaceReturn && !isTyping(event.target)) onBack()
  })

  return { selected: isListing ? undefined : selected, focused, onPress, onBack }
}

/** From the last row the keys go on to the first, and back. */
function findNext({ key, shiftKey }: KeyboardEvent, focused: number, count: number) {
  const move = key === 'Tab' ? (shiftKey ? -1 : 1) : moves[key]
  if (!move) return undefined
  if (move > 0) return focused + 1 === count ? 0 : focused + 1
  return focused > 0 ? focused - 1 : count - 1
}

const isPastEnd = ({ key, shiftKey }: KeyboardEvent, focused: number, count: number) =>
  key === 'Tab' && (shiftKey ? focused <= 0 : focused + 1 >= count)

/** Whether its menu holds nothing else for the keyboard: no second list, and no button at its head or foot. */
function isAlone(list: unknown) {
  if (!(list instanceof HTMLElement)) return true
  const others = list.closest('[role="dialog"]')?.querySelectorAll<HTMLElement>('a, button, input, [tabindex]') ?? []
  return ![...others].some((element) => element.tabIndex >= 0 && !list.contains(element))
}

const moves: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 }

const isTyping = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

/** Without a row the list itself takes the keys; of two lists in one menu, the first. */
function focusRow(list: unknown, row: number) {
  if (Platform.OS !== 'web' || !(list instanceof HTMLElement)) return
  if (row < 0 && document.activeElement?.matches('[role="menu"]')) return
  const target = row < 0 ? list : list.querySelectorAll<HTMLElement>('[role="menuitem"]')[row]
  target?.focus()
}
