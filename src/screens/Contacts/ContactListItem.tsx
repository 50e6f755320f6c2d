import {
  ListItemLoadingContainer,
  ListItemLoadingValue,
  ListItemValue,
  useTheme,
  type SelectableRowProps,
} from '@habitra/native-ui'
import { crashReporting } from '../../bridges/crashReporting'
import { rightSwipeActions } from '../../components/EditorPage'
import { ChoiceRow } from '../../components/FormFields'
import { useScreenReaderEnabled } from '../../components/NavigationHeader'
import type { ImportedContact } from '../../utils/contacts'

interface ContactListItemProps extends SelectableRowProps<ImportedContact> {
  item: ImportedContact
  /** Deletes the contact whose id it gets. With a screen reader the drawer behind the row does. */
  onSwipe: (id: string) => void
}

export const createContactListItem = (onSwipe: ContactListItemProps['onSwipe']) =>
  function Row(props: Omit<ContactListItemProps, 'onSwipe'>) {
    return <ContactListItem {...props} onSwipe={onSwipe} />
  }

function ContactListItem({ item, onPress, selected, onSwipe }: ContactListItemProps) {
  const { colors } = useTheme()
  const screenReaderEnabled = useScreenReaderEnabled()
  return (
    <ChoiceRow
      label={item.displayName}
      selected={selected}
      onSelect={() => onPress?.(item)}
      swipeRightActions={rightSwipeActions({
        subject: item.displayName,
        onPress: () => onSwipe(item.id),
        backgroundColor: colors.error,
        screenReaderEnabled,
      })}
    >
      <crashReporting.Masked>
        {/* Two of one name differ in the last word. */}
        <ListItemValue numberOfLines={4} style={{ minHeight: 56 }}>
          {item.displayName}
        </ListItemValue>
      </crashReporting.Masked>
    </ChoiceRow>
  )
}

export const ContactListItemLoading = () => (
  <ListItemLoadingContainer>
    <ListItemLoadingValue />
  </ListItemLoadingContainer>
)
