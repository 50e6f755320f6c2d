import type { UseQueryResult } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'

/** What one read has brought: a reply, or the reason why there is none. */
export interface Read<Reply> {
  data?: Reply
  error?: unknown
}

/** Calls `onEnd` after every read that ends while `isWaiting`, also when it brings the same reply as the one before. */
export function useReadEnd<Reply>(
  { data, error, dataUpdatedAt, errorUpdatedAt }: UseQueryResult<Reply>,
  isWaiting: boolean,
  onEnd: (read: Read<Reply>) => void,
) {
  const endedAt = Math.max(dataUpdatedAt, errorUpdatedAt)
  const judgedAt = useRef(endedAt)
  const judge = useEffectEvent(() => onEnd(errorUpdatedAt > dataUpdatedAt ? { error } : { data }))
  useEffect(() => {
    if (endedAt === judgedAt.current) return
    judgedAt.current = endedAt
    if (isWaiting) judge()
  }, [endedAt, isWaiting])
}
