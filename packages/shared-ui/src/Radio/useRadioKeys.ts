import { useWebEvent } from '@habitra/hooks'
import { useRef, useState } from 'react'
import { Platform, type View } from 'react-native'

interface RadioKeysOptions {
  /** The place, among the radio buttons, of the one that the Tab key reaches. */
  start: number
  /** From the last radio button the keys go on to the first. */
  wraps?: boolean
}

/**
 * In the browser, the Tab key stops at a group of radio buttons once. The arrow keys lead from there to the others and
 * choose nothing: a choice may act at once, as a thermostat's mode does.
 */
export function useRadioKeys({ start, wraps = false }: RadioKeysOptions) {
  const groupRef = useRef<View>(null)
  const [focused, setFocused] = useState(-1)
  const tabStop = focused < 0 ? start : focused

  const wasReached = useRef(false)
  useWebEvent(groupRef, 'focusin', ({ target }) => {
    const radios = radiosIn(groupRef.current)
    const place = placeOf(target, radios)
    setFocused(place)
    // A dialog hands the keyboard to its first control, whichever is chosen, and looks at once whether that has it. A screen
    // reader that leads to another one means that one.
    if (!wasReached.current && place === 0 && start > 0 && radios[0]?.matches(':focus-visible'))
      queueMicrotask(() => radios[start]?.focus())
    wasReached.current = true
  })
  useWebEvent(groupRef, 'focusout', () => setFocused(-1))
  useWebEvent(groupRef, 'keydown', (event) => {
    const move = moves[event.key]
    if (!move) return
    event.preventDefault() // The page would scroll.
    const radios = radiosIn(groupRef.current, ':not([aria-disabled="true"])')
    const next = placeOf(event.target, radios) + move
    radios.at(wraps ? next % radios.length : Math.max(next, 0))?.focus()
  })

  return {
    /** For the view around the radio buttons. */
    groupRef,
    getTabIndex: (index: number): 0 | -1 | undefined =>
      Platform.OS === 'web' ? (index === tabStop ? 0 : -1) : undefined,
  }
}

const moves: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }

const radiosIn = (group: unknown, which = '') =>
  group instanceof HTMLElement ? [...group.querySelectorAll<HTMLElement>(`[role="radio"]${which}`)] : []

const placeOf = (target: EventTarget | null, radios: HTMLElement[]) => radios.findIndex((radio) => radio === target)
