import { useOneAtATime } from '@habitra/hooks'
import { AssistiveText, Button, Typography, useTheme } from '@habitra/native-ui'
import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useHubBoxSyncMutation, useHubQuery } from '../../hooks/hubs'
import { useKeptOpen } from '../../hooks/useKeptOpen'
import { logEvent } from '../../utils/analytics'
import type { HubRebootState } from '../../utils/storage'
import { common } from '../../utils/strings'
import { getHubPostBoxSyncScreen } from '../../utils/troubleshooting'
import { useUnitInfo } from '../../utils/units'
import { troubleshootingResyncEvent } from './events'
import { HubWaitPage } from './HubWaitPage'
import { getBoxSyncedHubName } from './names'
import { Page } from './Page'
import { localeStrings } from './strings'
import { toFailedStep, useTroubleshooting } from './Troubleshoot'
import { useHubWait, useLastSecond, useTick } from './useHubWait'
import { useTroubleshootRoute } from './useTroubleshootRoute'
import { getPercentWaited } from './wait'

/** Offers to reset the connection between the hub and its devices, and waits until that is done. */
export function HubBoxSyncScreen() {
  const { spacing } = useTheme()
  const { params, goToSupport } = useTroubleshootRoute()
  const { data: { unitId, hubId } = {} } = useUnitInfo()
  const { data: hub } = useHubQuery(hubId)
  const { mutateAsync: syncHub, isPending } = useHubBoxSyncMutation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { setBoxSync } = useTroubleshooting()
  const hubWait = useHubWait('box-sync', params)

  const logEnd = () => logEvent(troubleshootingResyncEvent(getBoxSyncedHubName(hub?.model)))
  const logEndWithScreen = useEffectEvent(logEnd)
  useEffect(() => () => logEndWithScreen(), [])

  const sync = useOneAtATime(true, async () => {
    try {
      await syncHub({ unitId })
    } catch (error) {
      setBoxSync(toFailedStep(error))
      if (hubWait.isShown()) goToSupport()
      return
    }
    hubWait.begin()
  })
  const end = () => {
    hubWait.end()
    logEnd()
  }

  if (hubWait.wait) return <HubBoxSyncLoading wait={hubWait.wait} end={end} />
  return (
    <Page>
      <Typography variation="regular.body.medium">{localeStrings.sorry_reboot_didnt_work}</Typography>
      <Button disabled={!unitId || isPending} isLoading={isPending} onPress={() => unavailableOffline(sync)}>
        {localeStrings.reset_connection}
      </Button>
      <AssistiveText>{localeStrings.may_take_couple_minutes}</AssistiveText>
      <Button variation="outlined" onPress={goToSupport} style={{ marginTop: spacing.md }}>
        {common.localeStrings.skip_caps}
      </Button>
    </Page>
  )
}

/** Milliseconds. */
const boxSyncDuration = 60_000

/** Nothing tells when the hub has finished: its time has to pass. */
function HubBoxSyncLoading({ wait, end }: { wait: HubRebootState; end: () => void }) {
  const { params } = useTroubleshootRoute()
  const { dispatch } = useNavigation()
  const { setBoxSync } = useTroubleshooting()
  const [progress, setProgress] = useState(0)
  useKeptOpen()
  useTick(() => setProgress(getPercentWaited(wait.startTime, Date.now(), boxSyncDuration).progress))
  useLastSecond(progress === 100, () => {
    setBoxSync({ status: 'success' })
    // The same test may lie further down.
    dispatch(StackActions.push(getHubPostBoxSyncScreen(params.type, params.attributes), params))
    end()
  })
  return (
    <HubWaitPage
      title={localeStrings.resetting_connection}
      text={localeStrings.devices_may_be_unresponsive}
      progress={progress}
    />
  )
}
