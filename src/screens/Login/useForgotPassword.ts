import { getBaseUrl } from '../../utils/http'
import { useLinking } from '../../utils/support'

/** Gives what opens the page on which a resident gets a new password. */
export function useForgotPassword() {
  const { openURL } = useLinking()
  return () => void openURL(`${getBaseUrl()}/forgot-password`)
}
