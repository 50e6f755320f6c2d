import { keepPreviousData, useQuery, type QueryKey } from '@tanstack/react-query'
import { isSent, type SentRecord } from '../utils/readableRecords'

interface List {
  queryKey: QueryKey
  /** Undefined until the list was read. */
  records: readonly { id: number }[] | undefined
  refetch: () => Promise<unknown>
  /** Reads the list as the platform sends it. */
  readSent: () => Promise<readonly SentRecord[]>
}

/**
 * Which of the records that somebody has chosen have gone for good. Others that the list lacks are `unread`: nobody has told
 * yet, or the platform still has them and they can't be read just then.
 */
export function useGone(ids: readonly number[], { queryKey, records, refetch, readSent }: List) {
  const missing = [...new Set(ids)].filter((id) => records && !records.some((record) => record.id === id))
  const {
    data,
    isFetching,
    refetch: askAgain,
  } = useQuery({
    queryKey: ['gone', ...queryKey, missing],
    queryFn: async () => {
      const sent = await readSent()
      return missing.filter((id) => !isSent(sent, id))
    },
    enabled: missing.length > 0,
    // One fewer is missing once the resident has removed it.
    placeholderData: keepPreviousData,
  })
  const isGone = (id: number) => data?.includes(id) ?? false
  return {
    gone: missing.filter(isGone),
    unread: missing.filter((id) => !isGone(id)),
    isFetching,
    readAgain: () => Promise.all([refetch(), askAgain()]),
  }
}
