import { getScrollParent } from '@habitra/utils'
import { useEffect, type RefObject } from 'react'
import { Platform } from 'react-native'
import { useBrowserListener } from './useWebEvent'

type ElementRef = RefObject<unknown>

const getElement = (ref: ElementRef) => (ref.current instanceof Node ? ref.current : null)

/** One ref is the backdrop, of which only the bare part is outside; several are the popup's parts. */
function isOutside(target: EventTarget | null, refs: readonly ElementRef[]): boolean {
  const elements = refs.map(getElement)
  if (elements.length === 1) return target === elements[0]
  return elements.every((element) => element && !(target instanceof Node && element.contains(target)))
}

/** In the browser, closes a popup by a click anywhere else. */
export function useClickOutside(
  visible: boolean,
  onClose: () => void,
  captureEvent = true,
  refs: readonly ElementRef[] = [],
) {
  const onClick = (event: MouseEvent) => {
    if (isOutside(event.target, refs)) onClose()
  }
  useBrowserListener(() => (visible ? document : null), 'click', onClick, { capture: captureEvent, passive: true })
}

/** In the browser, closes a popup by the Escape key. */
export function usePressEsc(visible: boolean, onClose: () => void, captureEvent = true) {
  const onKeyUp = (event: KeyboardEvent) => {
    if (event.key === 'Escape') onClose()
  }
  useBrowserListener(() => (visible ? document : null), 'keyup', onKeyUp, { capture: captureEvent, passive: true })
}

/** In the browser, stops what is behind a popup from scrolling; the room of its scroll bar stays free meanwhile. */
export function useScrollLock(ref: ElementRef, locked: boolean) {
  useEffect(() => {
    if (Platform.OS !== 'web' || !locked || !(ref.current instanceof Element)) return
    const scrolling = getScrollParent(ref.current)
    if (!(scrolling instanceof HTMLElement)) return
    const { style, offsetWidth, clientWidth } = scrolling
    const overflowY = style.overflowY
    style.overflowY = 'hidden'
    style.paddingRight = `${offsetWidth - clientWidth}px`
    return () => {
      style.overflowY = overflowY
      style.paddingRight = '0px'
    }
  }, [ref, locked])
}
