import { UnreadableError } from '@habitra/utils'
import type { PropsWithChildren } from 'react'
import type { useGone } from '../../hooks/useGone'
import { LoadingScreen } from '../SendingCover'
import { MessageScreen } from './MessageScreen'
import { RetryScreen } from './RetryScreen'

interface MissingScreenProps extends PropsWithChildren {
  /** Said once the record is known to have gone for good. */
  text: string
  missing: Omit<ReturnType<typeof useGone>, 'gone'>
}

/** Stands for a record that its list lacks: it has gone, or can't be read just then. */
export function MissingScreen({ text, missing: { unread, isFetching, readAgain }, children }: MissingScreenProps) {
  if (unread.length > 0 && isFetching) return <LoadingScreen />
  if (unread.length > 0) {
    return (
      <RetryScreen error={new UnreadableError()} onRetry={() => void readAgain()}>
        {children}
      </RetryScreen>
    )
  }
  return (
    <MessageScreen text={text} hasOpened>
      {children}
    </MessageScreen>
  )
}
