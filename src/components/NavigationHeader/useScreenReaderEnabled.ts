import { useEffect, useState } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

/** Whether a screen reader is on. A browser doesn't tell: there it counts as off. */
export function useScreenReaderEnabled() {
  const [enabled, setEnabled] = useState(false)
  useEffect(() => {
    if (Platform.OS === 'web') return
    const ask = () => void AccessibilityInfo.isScreenReaderEnabled().then(setEnabled)
    ask()
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', ask)
    return () => subscription.remove()
  }, [])
  return enabled
}
