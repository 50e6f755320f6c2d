import { Platform } from 'react-native'

/** For boxes and switches in the browser, whose toolkit lets the space bar press nothing but buttons. */
export const pressBySpace = (press: () => void) =>
  Platform.OS === 'web' && {
    onKeyDown: (event: { key: string; repeat?: boolean; preventDefault: () => void }) => {
      if (event.key !== ' ') return
      event.preventDefault() // The page would scroll.
      if (!event.repeat) press()
    },
  }
