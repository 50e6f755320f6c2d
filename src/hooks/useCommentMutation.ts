import type { PaginatedResponse } from '@habitra/hooks'
import { isEqual } from '@habitra/utils'
import { useQueryClient, type InfiniteData, type QueryKey, type UseMutationOptions } from '@tanstack/react-query'
import { useState } from 'react'
import { createSureSending } from '../utils/sureWrites'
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
  const [sendSurely] = useState(() => createSureSending(isSameComment))
  return useToldMutation({
    subject: 'comment',
    ...options,
    failed: { text: failed, dismissBelow: true },
    mutationFn: (variables: Variables) => {
      const list = client.getQueryData<InfiniteData<PaginatedResponse<Comment>>>(getQueryKey(variables))
      const known = list?.pages.flatMap(({ records }) => records.map(({ id }) => id))
      const { text } = variables.payload
      return sendSurely({
        sent: { about: getRecordKey(variables), text, known },
        write: () => create(variables),
        find: async (sent) => {
          const { records } = await readNewest(variables)
          return sent.known && records.find((record) => record.text === text && !sent.known?.includes(record.id))
        },
      })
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

interface SentComment {
  about: QueryKey
  text: string
  /** Those from before. */
  known: readonly (string | number)[] | undefined
}

const isSameComment = (earlier: SentComment, { about, text }: SentComment) =>
  earlier.text === text && isEqual(earlier.about, about)

function onTop<Comment extends { id: string | number }>(
  comment: Comment,
  list: InfiniteData<PaginatedResponse<Comment>>,
) {
  const [first, ...others] = list.pages
  if (!first) return list
  // One that was found may have been listed since.
  const records = [comment, ...first.records.filter(({ id }) => id !== comment.id)]
  return { ...list, pages: [{ ...first, records }, ...others] }
}
