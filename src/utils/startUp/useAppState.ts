import { useEffect, useState } from 'react'
import { appState, type AppStatus } from '../../bridges/appState'

/** Undefined until the app's state first changes while the view is there. */
export function useAppState() {
  const [status, setStatus] = useState<AppStatus>()
  useEffect(() => appState.onChange(setStatus), [])
  return status
}
