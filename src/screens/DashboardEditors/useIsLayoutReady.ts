import { useState } from 'react'
import { useIsLayoutKnown, useUserPreferences } from '../../hooks/userPreferences'

/**
 * Whether the layout can be edited: an older one, kept from an earlier run, would replace the platform's. Once the
 * platform has proved out of reach, the phone's own copy counts.
 */
export function useIsLayoutReady() {
  const { data, isFetching } = useUserPreferences()
  const isKnown = useIsLayoutKnown()
  const [isReady, setIsReady] = useState(false)
  // Later reads don't close the editor.
  if (!isReady && data && (isKnown || !isFetching)) setIsReady(true)
  return isReady
}
