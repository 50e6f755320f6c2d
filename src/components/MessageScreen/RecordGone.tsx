import { useQueryClient, type QueryKey } from '@tanstack/react-query'
import { useEffect, useEffectEvent, type PropsWithChildren } from 'react'
import { common } from '../../utils/strings'
import { useHeaderRightButton } from '../HeaderOptions'
import { MessageScreen } from './MessageScreen'

/**
 * Stands for a record that somebody else has taken back, also where it has been read before. The list with the
 * key `listedIn`, to which the resident returns, is read again.
 */
export function RecordGone({ listedIn, children }: PropsWithChildren<{ listedIn: QueryKey }>) {
  const client = useQueryClient()
  const readList = useEffectEvent(() => void client.invalidateQueries({ queryKey: listedIn }))
  useEffect(() => readList(), [])
  // A form that stood here has left its button in the header.
  useHeaderRightButton(null)
  return (
    <MessageScreen text={common.localeStrings.record_gone} hasOpened>
      {children}
    </MessageScreen>
  )
}
