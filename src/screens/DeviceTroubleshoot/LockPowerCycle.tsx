import { Button, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useState } from 'react'
import { DeviceGone } from '../../components/MessageScreen'
import { common } from '../../utils/strings'
import { Answers } from './Answers'
import { LiveDevice } from './LiveDevice'
import { NumberedSteps } from './NumberedSteps'
import { Page } from './Page'
import { SlidingPanes } from './SlidingPanes'
import { localeStrings } from './strings'
import { TroubleshootDeviceStatus } from './TroubleshootDeviceStatus'
import { useTroubleshootRoute } from './useTroubleshootRoute'

/** Leads through taking the power from a lock and giving it back. */
export function LockPowerCycleTroubleshootScreen() {
  const { spacing } = useTheme()
  const { params, device, isGone, goTo } = useTroubleshootRoute()
  const [stage, setStage] = useState(0)
  if (isGone) return <DeviceGone id={params.id} />

  const texts = localeStrings
  const steps = [
    texts.remove_battery_cover,
    texts.remove_battery,
    texts.wait_power_down,
    texts.reinsert_batteries,
    texts.replace_cover,
    texts.wait_online,
  ]
  return (
    <Page stage={stage}>
      <TroubleshootDeviceStatus id={params.id} />
      <VStack spacing={spacing.xs}>
        <Typography aria-level={2} variation="semibold.title.three">
          {texts.power_cycle_lock}
        </Typography>
        <Typography>{texts.power_cycle_description}</Typography>
      </VStack>
      <NumberedSteps steps={steps} />
      {device && (
        <SlidingPanes
          takesFocus
          current={stage}
          panes={[
            <Button key="next" variation="outlined" onPress={() => setStage(1)}>
              {common.localeStrings.next}
            </Button>,
            <VStack key="test" spacing={spacing.md}>
              <LiveDevice device={device} kind="lock" />
              <Answers
                question={texts.did_power_cycle_fix}
                onYes={() => goTo('LockTroubleshootSuccess')}
                onNo={() => goTo('TroubleshootLockStatusTest')}
              />
            </VStack>,
          ]}
        />
      )}
    </Page>
  )
}
