import { useNavigation } from '@react-navigation/native'

/** Closes the caller's screen. Two taps can both come before it has gone: the second would close the one below. */
export function useCloseScreen() {
  const { goBack, isFocused } = useNavigation()
  return () => {
    if (isFocused()) goBack()
  }
}
