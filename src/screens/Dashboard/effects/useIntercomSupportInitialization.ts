import { spacingGlobals } from '@habitra/tokens'
import { getPhoneSystem } from '@habitra/utils'
import { useEffect } from 'react'
import { crashReporting } from '../../../bridges/crashReporting'
import { supportChat, type ChatUser } from '../../../bridges/supportChat'
import { useHasIntercomSupportChat } from '../../../hooks/persona'
import { useProfileQuery } from '../../../hooks/profile'
import { useCurrentUnitListType } from '../../../hooks/units'
import { useGetIntercomSupportHMACQuery } from './supportChatCode'

/** Signs the resident in to the support chat, where the unit has one. The app's own logout signs them out of it. */
export function useIntercomSupportInitialization() {
  const hasSupportChat = useHasIntercomSupportChat()
  const code = useGetIntercomSupportHMACQuery()
  const profile = useProfileQuery()
  const organizationId = useCurrentUnitListType()?.organization.uuid
  const resident = profile.data
  const isSettled = hasSupportChat && !code.isFetching && !profile.isFetching
  const userHash = code.data?.intercom_auth_code

  useEffect(() => {
    if (!isSettled || !userHash || !resident || !organizationId) return
    const { uuid: userId, email, first_name, last_name, mobile_phone: phone } = resident
    const user = { userId, email, name: `${first_name} ${last_name}`, phone, organizationId }
    let isCurrent = true
    supportChat.isLoggedIn().then((isLoggedIn) => {
      if (isCurrent && !isLoggedIn) logIn(userHash, user)
    }, crashReporting.captureException)
    return () => {
      isCurrent = false
    }
  }, [isSettled, userHash, resident, organizationId])
}

/** The service takes the steps in this order, and none waits for another. */
function logIn(userHash: string, user: ChatUser) {
  if (getPhoneSystem() === 'ios') supportChat.initialize('PROD')
  const steps = {
    'setting user hash for Intercom support': supportChat.setUserHash(userHash),
    'logging user in to Intercom support': supportChat.login(user),
    'updating user in Intercom support': supportChat.updateUser(user),
    'setting bottom padding to for Intercom support in-app messages': supportChat.setBottomPadding(spacingGlobals.xxxl),
  }
  for (const [what, step] of Object.entries(steps))
    step.catch((error: unknown) => crashReporting.captureException(new Error(`Error ${what}: ${error}`)))
}
