import { UnreadableError } from '@habitra/utils'
import { useIsConnected } from '../../utils/connectivity'
import { common } from '../../utils/strings'
import { localeStrings } from '../OfflineBanner'

/** What stands in place of what couldn't be read. Offline, another try is of no use. */
export function useFailureText(error: unknown) {
  const canRetry = useIsConnected() !== false
  const { error_occurred, unreadable } = common.localeStrings
  const problem = error instanceof UnreadableError ? unreadable : error_occurred
  return { canRetry, text: canRetry ? problem : localeStrings.not_available_offline }
}
