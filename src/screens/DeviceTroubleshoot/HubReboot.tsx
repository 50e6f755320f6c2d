import { useOneAtATime } from '@habitra/hooks'
import { AssistiveText, Button, Typography } from '@habitra/native-ui'
import { useEffect, useState } from 'react'
import { appState } from '../../bridges/appState'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useHubQuery, useHubRebootMutation } from '../../hooks/hubs'
import { logEvent } from '../../utils/analytics'
import { useUnitInfo } from '../../utils/units'
import { troubleshootingRebootEvent } from './events'
import { HubRebootLoading } from './HubRebootLoading'
import { getHubFullName } from './names'
import { Page } from './Page'
import { localeStrings } from './strings'
import { toFailedStep, useTroubleshooting } from './Troubleshoot'
import { useHubWait } from './useHubWait'
import { useTroubleshootRoute } from './useTroubleshootRoute'

/** Offers to reboot the unit's hub, and waits until it is back. */
export function HubRebootScreen() {
  const { params, goTo } = useTroubleshootRoute()
  const { data: { unitId, hubId } = {} } = useUnitInfo()
  const { data: hub } = useHubQuery(hubId)
  const { mutateAsync: rebootHub, isPending } = useHubRebootMutation({ isWatched: true })
  const { unavailableOffline } = useOfflineBannerContext()
  const { setRemoteReboot } = useTroubleshooting()
  const hubWait = useHubWait('reboot', params)

  // Whoever was away, also before the reply, may have missed the time in which the hub was offline.
  const [wasLeft, setWasLeft] = useState(false)
  useEffect(() => appState.onChange((status) => status !== 'active' && setWasLeft(true)), [])

  const reboot = useOneAtATime(true, async () => {
    setWasLeft(false)
    try {
      await rebootHub({ unitId })
    } catch (error) {
      setRemoteReboot(toFailedStep(error))
      if (hubWait.isShown()) goTo('TroubleshootHubManualReboot')
      return
    }
    logEvent(troubleshootingRebootEvent(getHubFullName(hub?.model)))
    hubWait.begin()
  })

  if (hubWait.wait) return <HubRebootLoading {...hubWait} wait={hubWait.wait} wasLeft={wasLeft} />
  return (
    <Page>
      <Typography>{localeStrings.lets_reboot_hub}</Typography>
      <Button disabled={!unitId || isPending} isLoading={isPending} onPress={() => unavailableOffline(reboot)}>
        {localeStrings.reboot}
      </Button>
      <AssistiveText>{localeStrings.feel_free_leave}</AssistiveText>
    </Page>
  )
}
