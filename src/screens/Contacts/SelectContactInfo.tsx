import { Button, ListItemLabelValue, plainText, Typography, useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { crashReporting } from '../../bridges/crashReporting'
import { usePopoverTitleID } from '../../components/BottomDrawer'
import { ChoiceRow } from '../../components/FormFields'
import type { ImportedContact } from '../../utils/contacts'
import { common } from '../../utils/strings'
import { useDeleteContact } from './queries'
import { localeStrings } from './strings'

interface SelectContactInfoProps {
  contact: ImportedContact
  /** Gets the contact with its chosen entries marked, and nothing once it has been deleted. */
  onSelect: (contact?: ImportedContact) => void
}

/** Asks for the number and the address that the guest's form gets. */
export function SelectContactInfo({ contact, onSelect }: SelectContactInfoProps) {
  const { spacing } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const titleID = usePopoverTitleID()
  const { mutateAsync: deleteContact, isPending } = useDeleteContact()
  const phone = useChoice(contact.phoneNumbers)
  const email = useChoice(contact.emailAddresses)
  const remove = async () => {
    try {
      await deleteContact(contact.id)
    } catch {
      return // The mutation has told the resident.
    }
    onSelect()
  }
  const { phone_number, email: emailTitle, select } = common.localeStrings
  return (
    <View style={{ flexShrink: 1, gap: spacing.md, paddingBottom: bottom }}>
      <ScrollView style={{ flexShrink: 1 }}>
        <crashReporting.Masked>
          {/* The drawer puts the focus on the first that takes it, which would be a row that is there for fingers. */}
          <Typography
            {...plainText}
            nativeID={titleID}
            focusable
            variation="semibold.title.three"
            style={{ outlineWidth: 0 }}
          >
            {contact.displayName}
          </Typography>
        </crashReporting.Masked>
        <Section title={phone_number} {...phone} getValue={({ number }) => number} />
        <Section title={emailTitle} {...email} getValue={(entry) => entry.email} />
      </ScrollView>
      <Button onPress={() => onSelect({ ...contact, phoneNumbers: phone.marked, emailAddresses: email.marked })}>
        {select}
      </Button>
      <Button
        variation="plain"
        color="destructive"
        disabled={isPending}
        onPress={() => remove()}
        textStyle={{ textDecorationLine: 'underline' }}
      >
        {localeStrings.delete_contact}
      </Button>
    </View>
  )
}

/** One of the entries, or none: at first the phone's default, else the first. */
function useChoice<Entry extends { isDefault?: boolean }>(entries: readonly Entry[]) {
  const [chosen, setChosen] = useState(entries.find(({ isDefault }) => isDefault) ?? entries[0])
  return {
    entries,
    chosen,
    /** A second press takes the choice back. */
    onPress: (entry: Entry) => setChosen(entry === chosen ? undefined : entry),
    marked: entries.map((entry) => ({ ...entry, isDefault: entry === chosen })),
  }
}

interface SectionProps<Entry> {
  title: string
  entries: readonly Entry[]
  chosen: Entry | undefined
  onPress: (entry: Entry) => void
  getValue: (entry: Entry) => string
}

function Section<Entry extends { label: string }>({ title, entries, chosen, onPress, getValue }: SectionProps<Entry>) {
  const { spacing } = useTheme()
  if (entries.length === 0) return null
  const heading = common.localeStrings.formatString(localeStrings.select_one_section_import, title)
  return (
    <View role="group" aria-label={heading} style={{ paddingTop: spacing.md }}>
      <Typography variation="regular.caption.medium" color="textCaption" style={{ textTransform: 'uppercase' }}>
        {heading}
      </Typography>
      {entries.map((entry, index) => (
        <ChoiceRow
          key={index}
          label={`${entry.label} ${getValue(entry)}`}
          selected={entry === chosen}
          onSelect={() => onPress(entry)}
          touchableStyle={{ backgroundColor: 'transparent' }}
        >
          <crashReporting.Masked>
            <ListItemLabelValue
              label={entry.label}
              value={getValue(entry)}
              numberOfLines={3}
              style={{ minHeight: 62 }}
            />
          </crashReporting.Masked>
        </ChoiceRow>
      ))}
    </View>
  )
}
