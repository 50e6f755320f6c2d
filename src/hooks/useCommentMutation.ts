import type { PaginatedResponse } from '@habitra/hooks'
import {
  useMutation,
  useQueryClient,
  type InfiniteData,
  type QueryKey,
  type UseMutationOptions,
} from '@tanstack/react-query'
import { useMessageBanner } from '../utils/banners'

export type CommentOptions<Comment, Variables> = Omit<UseMutationOptions<Comment, Error, Variables>, 'mutationFn'>

interface CommentMutation<Comment, Variables> {
  create: (variables: Variables) => Promise<Comment>
  /** Of the list in which the comment stands. */
  getQueryKey: (variables: Variables) => QueryKey
  failed: string
  /** How long the platform takes to list a comment, in milliseconds. */
  listedAfter?: number
}

/** The new comment shows in its list at once. A failure shows a banner. */
export function useCommentMutation<Comment, Variables>(
  { create, getQueryKey, failed, listedAfter = 0 }: CommentMutation<Comment, Variables>,
  options?: CommentOptions<Comment, Variables>,
) {
  const client = useQueryClient()
  const showMessage = useMessageBanner()
  return useMutation({
    ...options,
    mutationFn: create,
    onSuccess: (...results) => {
      const [comment, variables] = results
      const queryKey = getQueryKey(variables)
      client.setQueryData<InfiniteData<PaginatedResponse<Comment>>>(queryKey, (list) => list && onTop(comment, list))
      setTimeout(() => void client.invalidateQueries({ queryKey }), listedAfter)
      return options?.onSuccess?.(...results)
    },
    onError: (...results) => {
      // The reply may have got lost, not the comment.
      void client.invalidateQueries({ queryKey: getQueryKey(results[1]) })
      showMessage({ color: 'error', text: failed, dismissBelow: true })
      return options?.onError?.(...results)
    },
  })
}

function onTop<Comment>(comment: Comment, list: InfiniteData<PaginatedResponse<Comment>>) {
  const [first, ...others] = list.pages
  return first ? { ...list, pages: [{ ...first, records: [comment, ...first.records] }, ...others] } : list
}
