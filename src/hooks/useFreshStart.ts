import type { RefetchOptions, UseQueryResult } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTimedOut } from './useTimedOut'

/** A query, as far as an editor asks for it. */
interface Read<Data> extends Pick<UseQueryResult, 'failureCount' | 'isFetchedAfterMount' | 'isFetching' | 'isPaused'> {
  data: Data | undefined
  refetch: (options: RefetchOptions) => Promise<unknown>
}

interface Options<Data> {
  /** Something new begins with nothing. */
  isNew?: boolean
  /** What is to be edited can't be read just then, though its list can: the editor waits for it. */
  isUnread?: boolean
  /** For a draft that is kept elsewhere. */
  onStart?: (record: Data) => void
}

/**
 * What an editor begins with: the record as the platform has it now. Until it `isReady` the cached copy stands in, not to be
 * edited yet. Where the platform can't be reached, the copy has to do. Later reads don't touch what is being edited.
 */
export function useFreshStart<Data>(
  { data, failureCount, isFetchedAfterMount, isFetching, isPaused, refetch }: Read<Data>,
  { isNew = false, isUnread = false, onStart }: Options<Data> = {},
) {
  const [start, setStart] = useState<Data>()
  const isWaiting = !isNew && start === undefined
  const isLate = useTimedOut(isWaiting, PATIENCE)

  const readAgain = useEffectEvent(() => {
    if (!isNew) void refetch({ cancelRefetch: false })
  })
  useEffect(() => readAgain(), [])

  const isOutOfReach = isPaused || (isFetching && failureCount > 0) || isLate
  if (isWaiting && !isUnread && data !== undefined && (isFetchedAfterMount || isOutOfReach)) setStart(data)

  const begin = useEffectEvent((record: Data) => onStart?.(record))
  useEffect(() => {
    if (start !== undefined) begin(start)
  }, [start])
  return { record: start ?? data, isReady: !isWaiting }
}

/** Milliseconds. */
const PATIENCE = 3000
