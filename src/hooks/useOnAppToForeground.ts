import { useEffect, useEffectEvent } from 'react'
import { appState } from '../bridges/appState'

/** Calls the function each time the resident comes back to the app. */
export function useOnAppToForeground(callback: () => void) {
  const onReturn = useEffectEvent(callback)
  useEffect(() => appState.onChange((status) => status === 'active' && onReturn()), [])
}
