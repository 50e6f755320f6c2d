import { useMutation, type UseMutationOptions } from '@tanstack/react-query'
import { useErrorBanner, useSuccessBanner } from '../utils/banners'
import { common } from '../utils/strings'
import { isUnclear } from '../utils/sureWrites'

/** `dismissBelow`: for a long text. */
type Message = string | { text: string; dismissBelow: boolean }

interface ToldMutation<Reply, Variables, Kept> extends UseMutationOptions<Reply, Error, Variables, Kept> {
  /** Names what is tried: the next try withdraws the error of the last, also from a screen that is opened anew. */
  subject: string
  /** Without it a success is silent. */
  done?: string | ((reply: Reply) => string)
  /** Without it the resident hears only that an error has occurred. */
  failed?: Message | ((error: Error, variables: Variables) => Message | undefined)
  /** When nobody could tell what has become of it. */
  unclear?: string
  /** Names the failure in the console, too. */
  name?: string
}

/** A change that tells the resident by itself what has become of it. */
export function useToldMutation<Reply, Variables = void, Kept = unknown>({
  subject,
  done,
  failed,
  unclear = common.localeStrings.unclear_outcome,
  name,
  ...options
}: ToldMutation<Reply, Variables, Kept>) {
  const showSuccess = useSuccessBanner()
  const { showError, withdrawError } = useErrorBanner(subject)
  return useMutation({
    ...options,
    onMutate: (...call) => {
      withdrawError()
      return options.onMutate?.(...call) as Kept
    },
    onSuccess: (...results) => {
      const text = typeof done === 'function' ? done(results[0]) : done
      if (text) showSuccess(text)
      return options.onSuccess?.(...results)
    },
    onError: (...results) => {
      const [error, variables] = results
      // Not the error itself: the request in it may hold a door code.
      if (name) console.warn(`[${name}] ${error}`)
      const getMessage = () => (typeof failed === 'function' ? failed(error, variables) : failed)
      const message = isUnclear(error) ? { text: unclear, dismissBelow: true } : getMessage()
      if (typeof message === 'object') showError(message.text, message)
      else showError(message)
      return options.onError?.(...results)
    },
  })
}
