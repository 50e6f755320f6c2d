import { useBrowserListener } from './useWebEvent'

/**
 * In the browser: calls back when the keyboard has come to another control. A press moves the focus while the finger is
 * still down: it is told only once it has ended, so that nothing moves in between the finger and the control.
 */
export function useKeyboardMoves(onMove: () => void) {
  const findDocument = () => document
  useBrowserListener(findDocument, 'focusin', ({ target }) => {
    if (target instanceof Element && target.matches(':focus-visible')) onMove()
  })
  useBrowserListener(findDocument, 'click', onMove, { capture: true })
}
