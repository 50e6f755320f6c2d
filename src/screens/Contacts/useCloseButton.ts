import { ChevronLeft, Close } from '@habitra/icons'
import { useNavigation } from '@react-navigation/native'
import { closeScreen } from '../../components/Dialogs'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import type { ContactsRoutes, StackNavigation } from '../../components/navigation'
import { a11y } from '../../utils/strings'

/** Closes the contacts on their first screen, and leads back on the one above it. */
export function useCloseButton() {
  const navigation = useNavigation<StackNavigation<ContactsRoutes>>()
  const isFirst = navigation.getState().index === 0
  useHeaderLeftButton({
    icon: isFirst ? Close : ChevronLeft,
    'aria-label': a11y.localeStrings.go_back_a11y_label,
    onPress: () => closeScreen(navigation),
  })
}
