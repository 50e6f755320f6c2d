import { useMutation, useQueryClient, type QueryKey } from '@tanstack/react-query'
import { useErrorBanner, useSuccessBanner } from '../utils/banners'
import { common } from '../utils/strings'

type TextKey = keyof typeof common.english

export interface ToldRequest<Variables, Reply> {
  /** In the console. */
  name: string
  request: (variables: Variables) => Promise<Reply>
  /** Of what the request changes. */
  queryKey: QueryKey
  onSuccess?: (reply: Reply) => void
  done: TextKey
  failed: TextKey
}

/** A change that tells the resident by itself what has become of it. */
export function useToldMutation<Variables, Reply>({
  name,
  request,
  queryKey,
  onSuccess,
  done,
  failed,
}: ToldRequest<Variables, Reply>) {
  const client = useQueryClient()
  const showSuccess = useSuccessBanner()
  const { showError, withdrawError } = useErrorBanner()
  return useMutation({
    mutationFn: request,
    onMutate: () => withdrawError(),
    onSuccess: (reply) => {
      onSuccess?.(reply)
      showSuccess(common.localeStrings[done])
    },
    onError: (error) => {
      console.warn(`[${name}] ${error}`)
      showError(common.localeStrings[failed])
    },
    // After a failure, too: the reply may have got lost, not the change.
    onSettled: () => void client.invalidateQueries({ queryKey }),
  })
}
