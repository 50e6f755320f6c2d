import { useOneAtATime } from '@habitra/hooks'
import { InformationSolid } from '@habitra/icons'
import { Button, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useAtomValue } from 'jotai'
import type { StackNavigation, SupportRoutes } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { logEvent } from '../../../utils/analytics'
import { useMessageBanner } from '../../../utils/banners'
import { useOpenSupportNumber } from '../../../utils/support'
import { useUnitInfo } from '../../../utils/units'
import { callSupportEvent, contactMeEvent, notNowEvent } from '../events'
import { Page } from '../Page'
import { useEarlierFailure } from '../useEarlierFailure'
import { useTroubleshootRoute } from '../useTroubleshootRoute'
import { localeStrings } from './strings'
import { ticketSubmitDisabledAtom } from './ticketSubmitDisabledAtom'
import { useSubmitTicket } from './useSubmitTicket'

/** Hands the device over to the support team, if the resident likes. */
export function ContactSupport() {
  const { spacing } = useTheme()
  const { params, exit } = useTroubleshootRoute()
  const { navigate, isFocused } = useNavigation<StackNavigation<SupportRoutes>>()
  const { data: unit } = useUnitInfo()
  const { unavailableOffline } = useOfflineBannerContext()
  const showMessage = useMessageBanner()
  const openSupportNumber = useOpenSupportNumber()
  const isBlocked = useAtomValue(ticketSubmitDisabledAtom)
  const { createTicketAutomatically, isPending, isSuccess } = useSubmitTicket()
  useEarlierFailure()

  const createTicket = useOneAtATime(true, async () => {
    logEvent(contactMeEvent)
    if (!unit?.unitId)
      return showMessage({ color: 'error', icon: InformationSolid, text: localeStrings.could_not_create_ticket })
    try {
      const tickets = await createTicketAutomatically({ unitId: unit.unitId, deviceId: params.id })
      if (isFocused()) navigate('TroubleshootContactSubmitted', { ...params, ...tickets })
    } catch {
      // The mutation has told the resident.
    }
  })
  const leave = () => {
    exit()
    logEvent(notNowEvent)
  }
  const call = () => {
    void openSupportNumber()
    logEvent(callSupportEvent)
  }
  return (
    <Page>
      <Typography variation="semibold.body.large">{localeStrings.sorry_didnt_work}</Typography>
      <Typography>{localeStrings.would_like_support_team}</Typography>
      <Button
        // Who comes back from the ticket has one.
        disabled={isPending || isSuccess || isBlocked}
        isLoading={isPending}
        onPress={() => unavailableOffline(createTicket)}
      >
        {localeStrings.yes_contact_me}
      </Button>
      <Button variation="outlined" onPress={leave} style={{ marginTop: -spacing.xs }}>
        {localeStrings.not_now}
      </Button>
      <Button variation="plain" onPress={call} textStyle={{ textDecorationLine: 'underline', textTransform: 'none' }}>
        {localeStrings.call_habitra_support}
      </Button>
    </Page>
  )
}
