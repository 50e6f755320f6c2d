import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { accessControl } from '../../bridges/accessControl'
import { onBleStatus } from '../../utils/accessControl'

/** Whether Bluetooth is on, undefined until the phone has told. */
export function useBleState(isGranted: boolean) {
  const [bleState, setBleState] = useState<boolean>()
  const isFocused = useIsFocused()
  useEffect(() => onBleStatus(setBleState), [])
  useEffect(() => {
    if (!isFocused || !isGranted) return
    accessControl.checkBleStatus().then(setBleState, () => undefined) // The changes are told all the same.
  }, [isFocused, isGranted])
  return { bleState }
}
