import { useIsFocused } from '@react-navigation/native'
import { useSetUserAcceptedTosTrue } from './acceptedTos'
import { useProfileQuery } from './queries'

/** Whether the screen in view has to ask the resident for the new terms of service. */
export function useUserNeedsToAcceptTos() {
  const { data: profile } = useProfileQuery()
  return {
    userNeedsToAcceptTos: useIsFocused() && profile?.user_needs_to_accept_tos === true,
    setUserAcceptedTosTrue: useSetUserAcceptedTosTrue(),
  }
}
