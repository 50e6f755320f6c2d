import { Platform } from 'react-native'

/** For boxes and switches in the browser, whose toolkit lets the space bar press nothing but buttons. */
export const pressBySpace = (press: () => void) =>
  Platform.OS === 'web' && {
    onKeyDown: (event: SpaceEvent) => {
      if (event.key !== ' ') return
      event.preventDefault() // The page would scroll.
      // What was disabled while it had the focus still gets the keys.
      if (!event.repeat && event.currentTarget.getAttribute('aria-disabled') !== 'true') press()
    },
  }

interface SpaceEvent {
  key: string
  repeat?: boolean
  currentTarget: Pick<Element, 'getAttribute'>
  preventDefault: () => void
}
