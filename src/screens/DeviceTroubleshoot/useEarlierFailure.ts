import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { HUB_ERRORS } from '../../hooks/hubs'
import { useErrorBanner } from '../../utils/banners'
import { TICKET_ERRORS } from './Support/useSubmitTicket'

/** For a step that follows a failed one: the message about that goes once the resident has gone on, and no other. */
export function useEarlierFailure() {
  const hub = useErrorBanner(HUB_ERRORS)
  const ticket = useErrorBanner(TICKET_ERRORS)
  const { addListener } = useNavigation()
  const withdraw = useEffectEvent(() => {
    hub.withdrawError()
    ticket.withdrawError()
  })
  useEffect(() => addListener('blur', () => withdraw()), [addListener])
}
