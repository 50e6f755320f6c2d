import { Close } from '@habitra/icons'
import { AssistiveText, Button, HStack, PressableOpacity, touchReach, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useContactsCalloutDismissed, useSetContactsCalloutDismissed } from '../../hooks/contacts'
import { common } from '../../utils/strings'
import type { GuestActivationType } from '../../utils/unitAccess'
import { InfoDrawer } from '../BottomDrawer'
import { ContactsCalloutIllustration } from './ContactsCalloutIllustration'
import { ContactsInfoPanel } from './ContactsInfoPanel'
import { localeStrings } from './strings'
import { useContactPermissions } from './useContactPermissions'

interface ImportContactsCalloutProps {
  /** Of the code that the form makes. */
  activationType: GuestActivationType
}

/** Tells in a guest's form that it can be filled in from the contacts, until the resident closes it for good. */
export function ImportContactsCallout({ activationType }: ImportContactsCalloutProps) {
  const { colors, spacing } = useTheme()
  const { data: isDismissed } = useContactsCalloutDismissed()
  const { mutate: setDismissed } = useSetContactsCalloutDismissed()
  const importContacts = useContactPermissions()
  if (isDismissed !== false) return null

  const { learn_more, close, import_contacts } = common.localeStrings
  return (
    <View style={{ gap: spacing.md }}>
      <AssistiveText>
        <HStack spacing={spacing.md} align="center">
          <View style={{ flex: 1, gap: spacing.xxs }}>
            <Typography variation="regular.body.small">{localeStrings.import_contacts_title}</Typography>
            <HStack spacing={spacing.xxs} align="center">
              <Typography variation="semibold.body.small">{learn_more}</Typography>
              <InfoDrawer aria-label={learn_more} style={touchReach(12)}>
                <ContactsInfoPanel />
              </InfoDrawer>
            </HStack>
          </View>
          <PressableOpacity role="button" aria-label={close} onPress={() => setDismissed(true)} style={touchReach(12)}>
            <Close size={24} color={colors.mutedTextGrayscale} />
          </PressableOpacity>
        </HStack>
      </AssistiveText>
      <View style={{ alignItems: 'center' }}>
        <ContactsCalloutIllustration />
      </View>
      <Button onPress={() => importContacts(activationType)}>{import_contacts}</Button>
    </View>
  )
}
