import { SearchInput } from '@habitra/forms'
import { useModalState } from '@habitra/hooks'
import { Check, PlusCircle } from '@habitra/icons'
import {
  HStack,
  ListItemTouchableContainer,
  ListItemValue,
  SelectableFlatList,
  Typography,
  useTheme,
} from '@habitra/native-ui'
import { isEqual, rememberPlace } from '@habitra/utils'
import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Platform, View } from 'react-native'
import { BottomDrawer, InfoDrawer } from '../../components/BottomDrawer'
import { ContactsInfoPanel, importedContactUsedEventData } from '../../components/Contacts'
import { useHeaderRightButton } from '../../components/HeaderOptions'
import { defaultModalAnimationTiming } from '../../components/Modal'
import type { ContactsRoutes, StackNavigation } from '../../components/navigation'
import { useSafeContent } from '../../components/SafeSpace'
import { customFont } from '../../hooks/branding'
import { logEvent } from '../../utils/analytics'
import { useMessageBanner } from '../../utils/banners'
import type { ImportedContact } from '../../utils/contacts'
import { returnTo } from '../../utils/returnTo'
import { a11y, common } from '../../utils/strings'
import { ContactListItemLoading, createContactListItem } from './ContactListItem'
import { useDeleteContact, useGetContacts } from './queries'
import { SelectContactInfo } from './SelectContactInfo'
import { localeStrings } from './strings'
import { useCloseButton } from './useCloseButton'

/** The contacts that have been imported, one of which fills in the guest's form. */
export function Contacts() {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<ContactsRoutes>>()
  const [searchTerm, setSearchTerm] = useState('')
  const { data: contacts, isPending, error, refetch } = useGetContacts(searchTerm)
  const { mutateAsync: deleteContact } = useDeleteContact()
  const { data: imported = [] } = useGetContacts()
  const [choice, setChoice] = useState<{ contact?: ImportedContact; marked: ImportedContact }>()
  // Another import may have left the contact out, or brought another number.
  const chosen = imported.some((contact) => isEqual(contact, choice?.contact)) ? choice?.marked : undefined
  const [opened, setOpened] = useState<ImportedContact>()
  const drawer = useModalState()
  const placeOfOpened = useRef<() => void>(undefined)
  useCloseButton()
  useUseButton(contacts, chosen)

  const open = (contact: ImportedContact) => {
    placeOfOpened.current = rememberPlace()
    setOpened(contact)
    drawer.onOpen()
  }
  const select = (contact?: ImportedContact) => {
    setChoice(contact && { contact: opened, marked: contact })
    drawer.onClose()
    // Its row has been deleted: the keyboard goes on from the one before.
    if (!contact) setTimeout(() => placeOfOpened.current?.(), defaultModalAnimationTiming + 100)
  }
  const remove = async (id: string) => {
    const goOn = rememberPlace()
    try {
      await deleteContact(id)
    } catch {
      return // The mutation has told the resident.
    }
    setChoice(undefined)
    setTimeout(goOn, 100)
  }
  const { import_contacts, search } = common.localeStrings
  const { import_contacts_select_one } = localeStrings
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <View style={{ gap: spacing.md, padding: spacing.md }}>
        <HStack spacing={spacing.xs} align="center">
          <Typography style={{ flexShrink: 1 }}>{import_contacts_select_one}</Typography>
          <InfoDrawer aria-label={common.localeStrings.learn_more}>
            <ContactsInfoPanel />
          </InfoDrawer>
        </HStack>
        <SearchInput
          value={searchTerm}
          onChangeText={setSearchTerm}
          onClearInput={() => setSearchTerm('')}
          placeholder={search}
        />
      </View>
      <ListItemTouchableContainer
        role="button"
        onPress={() => navigate('ImportContacts')}
        rightDetail={<PlusCircle size={24} color={colors.primary} />}
      >
        <ListItemValue valueStyle={{ fontFamily: customFont('Rubik', '600') }}>{import_contacts}</ListItemValue>
      </ListItemTouchableContainer>
      <SelectableFlatList
        data={contacts}
        isLoading={isPending}
        error={error}
        onRefresh={() => void refetch()}
        keyExtractor={({ id }) => id}
        selectedItems={chosen && [chosen]}
        onSelectItem={open}
        ItemComponent={createContactListItem((id) => void remove(id))}
        LoadingItemComponent={ContactListItemLoading}
        numLoadingItems={8}
        ListFooterComponent={null}
        keyboardShouldPersistTaps="handled"
        // It covers the last contacts; a browser would take any scrolling for a drag.
        keyboardDismissMode={Platform.select({ native: 'on-drag' })}
        contentContainerStyle={useSafeContent()}
      />
      <BottomDrawer visible={drawer.visible} onClose={drawer.onClose} hasCloseButton={false}>
        {opened && <SelectContactInfo contact={opened} onSelect={select} />}
      </BottomDrawer>
    </View>
  )
}

/** Hands the chosen contact to the form. */
function useUseButton(contacts: readonly ImportedContact[] = [], contact?: ImportedContact) {
  const { navigate, dispatch, getParent } = useNavigation<StackNavigation<ContactsRoutes>>()
  const { activationType = 'permanent' } = useRoute<RouteProp<ContactsRoutes, 'Contacts'>>().params ?? {}
  const showMessage = useMessageBanner()
  const withdrawHint = useRef<() => void>(undefined)
  useEffect(() => () => withdrawHint.current?.(), [contact])
  const fillIn = () => {
    const { no_imported_contacts, select_one_contact, import: importLabel } = localeStrings
    if (contacts.length === 0) {
      const action = { label: importLabel, onPress: () => navigate('ImportContacts') }
      withdrawHint.current = showMessage({ color: 'error', text: no_imported_contacts, action })
      return
    }
    if (!contact) {
      withdrawHint.current = showMessage({ color: 'error', text: select_one_contact })
      return
    }
    logEvent(importedContactUsedEventData)
    const form = { screen: 'NewAccess', params: { activationType, contact } } as const
    const isFormOpen = getParent()
      ?.getState()
      .routes.some(({ name }) => name === 'GuestAccess')
    // Whoever comes from a guest that is changed finds no contacts below the new form.
    dispatch(isFormOpen ? returnTo('GuestAccess', form) : StackActions.replace('GuestAccess', form))
  }
  useHeaderRightButton({ icon: Check, 'aria-label': a11y.localeStrings.done_a11y_label, onPress: fillIn })
}
