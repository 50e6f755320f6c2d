import { getBaseUrl } from '../../utils/http'
import { useLinking } from '../../utils/support'

/** Returns a function that opens the page for a new password. */
export function useForgotPassword() {
  const { openURL } = useLinking()
  return () => void openURL(`${getBaseUrl()}/forgot-password`)
}
