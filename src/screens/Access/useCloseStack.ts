import { useNavigation } from '@react-navigation/native'
import { closeScreen } from '../../components/Dialogs'

/** Leaves with all screens of the stack that the caller is in. */
export function useCloseStack() {
  const navigation = useNavigation()
  return () => closeScreen(navigation.getParent() ?? navigation)
}
