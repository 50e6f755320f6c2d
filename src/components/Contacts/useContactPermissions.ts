import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useGrantedContacts, useSetGrantedContacts } from '../../hooks/contacts'
import { logEvent } from '../../utils/analytics'
import { useMessageBanner } from '../../utils/banners'
import { requestContactPermissions } from '../../utils/contacts'
import { openAppSettings } from '../../utils/openAppSettings'
import { common } from '../../utils/strings'
import type { GuestActivationType } from '../../utils/unitAccess'
import { allowContactsPermissionEventData } from './events'
import { localeStrings } from './strings'

/** Takes the word of a refusal away. More than one button asks for the permission. */
let withdrawRefusal: (() => void) | undefined

/**
 * Returns a function that asks for the phone's address book and opens the contacts: first the address book itself, at
 * every later time what has been imported from it.
 */
export function useContactPermissions() {
  const { navigate, isFocused } = useNavigation()
  const showMessage = useMessageBanner()
  const { data: hasGranted } = useGrantedContacts()
  const { mutate: setGranted } = useSetGrantedContacts()
  // On other pages nobody asks for contacts.
  useEffect(() => () => withdrawRefusal?.(), [])
  return async (activationType: GuestActivationType) => {
    const isGranted = await requestContactPermissions()
    withdrawRefusal?.()
    if (!isFocused()) return
    if (!isGranted) {
      const text = localeStrings.error_grant_contacts_permissions_title
      withdrawRefusal = showMessage({
        color: 'error',
        text,
        action: { label: common.localeStrings.open_settings, onPress: openAppSettings },
      })
      return
    }
    if (!hasGranted) {
      logEvent(allowContactsPermissionEventData)
      setGranted(true)
    }
    navigate('ContactsModal', { activationType, initialScreen: hasGranted ? 'Contacts' : 'ImportContacts' })
  }
}
