import { useIsFocused } from '@react-navigation/native'
import { useAreTermsDue, useSetUserAcceptedTosTrue } from '../../hooks/profile'

/** Whether the screen in view has to ask the resident for the new terms of service. */
export function useUserNeedsToAcceptTos() {
  const isFocused = useIsFocused()
  const areTermsDue = useAreTermsDue()
  return {
    userNeedsToAcceptTos: isFocused && areTermsDue,
    setUserAcceptedTosTrue: useSetUserAcceptedTosTrue(),
  }
}
