import type { PaginatedResponse } from '@habitra/hooks'
import { useQueryClient, type InfiniteData, type QueryKey, type UseMutationOptions } from '@tanstack/react-query'
import { writeSurely } from '../utils/sureWrites'
import { useToldMutation } from './useToldMutation'

export type CommentOptions<Comment, Variables> = Omit<UseMutationOptions<Comment, Error, Variables>, 'mutationFn'>

interface CommentMutation<Comment, Variables> {
  create: (variables: Variables) => Promise<Comment>
  /** The first page of the list, in which a comment stands whose reply has got lost. */
  readNewest: (variables: Variables) => Promise<PaginatedResponse<Comment>>
  /** Of the list in which the comment stands. */
  getQueryKey: (variables: Variables) => QueryKey
  /** Of what the comment is about. */
  getRecordKey: (variables: Variables) => QueryKey
  failed: string
  /** How long the platform takes to list a comment, in milliseconds. */
  listedAfter?: number
}

/** The new comment shows in its list at once. A failure shows a banner. */
export function useCommentMutation<
  Comment extends { id: string | number; text: string },
  Variables extends { payload: { text: string } },
>(
  { create, readNewest, getQueryKey, getRecordKey, failed, listedAfter = 0 }: CommentMutation<Comment, Variables>,
  options?: CommentOptions<Comment, Variables>,
) {
  const client = useQueryClient()
  return useToldMutation({
    ...options,
    failed: { text: failed, dismissBelow: true },
    mutationFn: (variables: Variables) => {
      const list = client.getQueryData<InfiniteData<PaginatedResponse<Comment>>>(getQueryKey(variables))
      const known = list?.pages.flatMap(({ records }) => records.map(({ id }) => id))
      const findSent = async () => {
        const { records } = await readNewest(variables)
        return known && records.find(({ id, text }) => text === variables.payload.text && !known.includes(id))
      }
      return writeSurely({ write: () => create(variables), read: findSent })
    },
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
      // Somebody else may have closed the record, or taken it back.
      void client.invalidateQueries({ queryKey: getRecordKey(results[1]) })
      return options?.onError?.(...results)
    },
  })
}

function onTop<Comment>(comment: Comment, list: InfiniteData<PaginatedResponse<Comment>>) {
  const [first, ...others] = list.pages
  return first ? { ...list, pages: [{ ...first, records: [comment, ...first.records] }, ...others] } : list
}
