import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

/** Reads again each time the screen comes to the front, the first time included. */
export function useRefreshOnFocus(refetch: () => unknown) {
  useFocusEffect(
    // The toolkit runs the effect again for every new function.
    useCallback(() => void refetch(), [refetch]),
  )
}
