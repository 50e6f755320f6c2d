import { useQuery, type QueryKey } from '@tanstack/react-query'
import { isSent, type SentRecord } from '../utils/readableRecords'

interface List {
  queryKey: QueryKey
  /** Undefined until the list was read. */
  records: readonly { id: number }[] | undefined
  /** Reads the list as the platform sends it. */
  readSent: () => Promise<readonly SentRecord[]>
}

/**
 * Which of the records that somebody has chosen have gone for good. Others that the list lacks are `unread`: nobody has told
 * yet, or the platform still has them and they can't be read just then.
 */
export function useGone(ids: readonly number[], { queryKey, records, readSent }: List) {
  const missing = [...new Set(ids)].filter((id) => records && !records.some((record) => record.id === id))
  const { data, isLoading, refetch } = useQuery({
    queryKey: ['gone', ...queryKey, missing],
    queryFn: async () => {
      const sent = await readSent()
      return missing.filter((id) => !isSent(sent, id))
    },
    enabled: missing.length > 0,
  })
  const gone = data ?? []
  return { gone, unread: missing.filter((id) => !gone.includes(id)), isLoading, refetch }
}
