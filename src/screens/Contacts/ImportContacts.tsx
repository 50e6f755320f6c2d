import { useSelectedItems } from '@habitra/hooks'
import { Check, Person } from '@habitra/icons'
import { DirectoryList, DirectorySearch, Typography, useDirectory, useTheme } from '@habitra/native-ui'
import { firstCharacter } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import type { PhoneContact } from '../../bridges/addressBook'
import { crashReporting } from '../../bridges/crashReporting'
import { Avatar } from '../../components/Avatar'
import { importContactsEventData } from '../../components/Contacts'
import { closeScreen } from '../../components/Dialogs'
import { useHeaderRightButton, useHeaderTitle } from '../../components/HeaderOptions'
import type { ContactsRoutes, StackNavigation } from '../../components/navigation'
import { useSafeContent } from '../../components/SafeSpace'
import { logEvent } from '../../utils/analytics'
import { openAppSettings } from '../../utils/openAppSettings'
import { a11y, common } from '../../utils/strings'
import { contactDisplayName } from './names'
import { useGetContacts, usePhoneContacts, useSetContacts } from './queries'
import { localeStrings } from './strings'
import { useCloseButton } from './useCloseButton'

/** The phone's address book, from which the resident imports as many contacts as wanted. */
export function ImportContacts() {
  const stored = useGetContacts()
  const phone = usePhoneContacts()
  useHeaderTitle(common.localeStrings.import_contacts)
  useCloseButton()
  if (!stored.data || !phone.data) {
    const tryAgain = () => void Promise.all([stored.refetch(), phone.refetch()])
    return <SearchableList phoneContacts={[]} isLoading error={stored.error ?? phone.error} onRefresh={tryAgain} />
  }
  const imported = stored.data.flatMap(({ id }) => phone.data.find((contact) => contact.id === id) ?? [])
  // With a selection of its own, which starts at what has been imported.
  return <SearchableList key="loaded" phoneContacts={phone.data} initialSelectedContacts={imported} />
}

interface SearchableListProps {
  phoneContacts: readonly PhoneContact[]
  isLoading?: boolean
  error?: Error | null
  onRefresh?: () => void
  initialSelectedContacts?: PhoneContact[]
}

function SearchableList({ phoneContacts, initialSelectedContacts, isLoading = false, ...read }: SearchableListProps) {
  const { colors, spacing } = useTheme()
  const { listProps, searchProps } = useDirectory({ data: phoneContacts, config, isLoading, ...read })
  const selection = useSelectedItems<PhoneContact>({ initialSelectedItems: initialSelectedContacts })
  // As the address book has them by now: the resident may just have added the number that was missing.
  const selected = phoneContacts.filter(({ id }) => selection.selectedItems.some((contact) => contact.id === id))
  useSaveButton(isLoading ? undefined : selected)
  const { select_one_or_multiple_contacts, allow_access, no_contacts_found } = localeStrings
  return (
    <View
      style={useSafeContent({ flex: 1, gap: spacing.md, padding: spacing.md, backgroundColor: colors.pageBackground })}
    >
      <Typography>{select_one_or_multiple_contacts}</Typography>
      <Typography role="link" weight="semibold" onPress={openAppSettings} style={{ textDecorationLine: 'underline' }}>
        {allow_access}
      </Typography>
      <View style={{ flex: 1 }}>
        <DirectorySearch {...searchProps} placeholder={common.localeStrings.search} />
        <crashReporting.Masked style={{ flex: 1 }}>
          <DirectoryList {...listProps} {...selection} emptyResult={{ title: no_contacts_found }} />
        </crashReporting.Masked>
      </View>
    </View>
  )
}

const config = {
  itemLabel: contactDisplayName,
  leftDetail: ({ givenName, familyName }: PhoneContact) => {
    const initials = firstCharacter(givenName) + firstCharacter(familyName)
    return <Avatar text={initials} icon={initials ? undefined : Person} />
  },
}

/** Puts the selection in place of all that was imported. Without one there is no button. */
function useSaveButton(selected: readonly PhoneContact[] | undefined) {
  const navigation = useNavigation<StackNavigation<ContactsRoutes>>()
  const { mutateAsync: setContacts, isPending } = useSetContacts()
  const save = async (contacts: readonly PhoneContact[]) => {
    try {
      await setContacts(
        contacts.map((contact) => ({
          displayName: contactDisplayName(contact),
          givenName: contact.givenName,
          familyName: contact.familyName,
          phoneNumbers: contact.phoneNumbers,
          emailAddresses: contact.emailAddresses,
          id: contact.id,
        })),
      )
    } catch {
      return // The mutation has told the resident.
    }
    logEvent(importContactsEventData)
    closeScreen(navigation)
  }
  useHeaderRightButton(
    selected
      ? {
          icon: Check,
          'aria-label': a11y.localeStrings.done_a11y_label,
          disabled: isPending,
          onPress: () => save(selected),
        }
      : null,
  )
}
