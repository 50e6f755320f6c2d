import { DeviceLockBadge, useDeviceLockState, type DeviceRecord } from '@habitra/device-kit'
import { PinPad, TurnLock, type IconComponent } from '@habitra/icons'
import { Button, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { labelOptions, useDeviceMutation } from '../../components/DeviceCards'
import { DeviceGone } from '../../components/MessageScreen'
import { useUnitDevicesActivityQuery } from '../../hooks/deviceActivity'
import { useToday } from '../../hooks/useToday'
import { common } from '../../utils/strings'
import { within } from '../../utils/timeLimit'
import { getLockStatusTestNextScreen } from '../../utils/troubleshooting'
import { getDefaultActivityFeedParams, unitsApi, useUnitId } from '../../utils/units'
import { Answers } from './Answers'
import { CreateServiceRequestButton } from './CreateServiceRequestButton'
import { ExitButton } from './ExitButton'
import { LiveDeviceConfig, LiveState } from './LiveDevice'
import { Page } from './Page'
import { Panel } from './Panel'
import { SlidingPanes } from './SlidingPanes'
import { localeStrings } from './strings'
import { TroubleshootDeviceStatus } from './TroubleshootDeviceStatus'
import { useTroubleshootRoute } from './useTroubleshootRoute'

/** Milliseconds for which an answer waits for the latest activity. */
const PATIENCE = 3000

/** Whether the app sees what the resident does to the lock by hand. */
export function LockStatusTestScreen() {
  const { spacing } = useTheme()
  const { params, device, isGone, goTo } = useTroubleshootRoute()
  const filters = { ...getDefaultActivityFeedParams(useToday()), deviceIds: [params.id] }
  const { data: activity } = useUnitDevicesActivityQuery(filters)
  const { isFocused } = useNavigation()
  const unitId = useUnitId()
  const [stage, setStage] = useState(0)
  if (isGone) return <DeviceGone id={params.id} />

  const goOn = async () => {
    // The lock may have jammed only now, in the resident's hands.
    const read = unitId ? unitsApi.getDevicesActivity({ unitId, filters }) : undefined
    const latest = await within(PATIENCE, Promise.resolve(read)).catch(() => undefined)
    if (isFocused()) goTo(getLockStatusTestNextScreen(device, latest?.records ?? activity))
  }

  const { cant_resolve_lock_remotely, did_device_update_correctly } = localeStrings
  const start = (
    <Button variation="outlined" onPress={() => setStage(1)}>
      {common.localeStrings.next}
    </Button>
  )
  const question = <Answers question={did_device_update_correctly} onYes={goOn} onNo={() => setStage(2)} />
  const end = (
    <VStack spacing={spacing.md} role="group" aria-label={cant_resolve_lock_remotely}>
      <Typography>{cant_resolve_lock_remotely}</Typography>
      <CreateServiceRequestButton device={device} screen="TroubleshootLockStatusTest" />
      <ExitButton />
    </VStack>
  )
  return (
    <Page stage={stage} style={{ gap: spacing.md }}>
      <TroubleshootDeviceStatus id={params.id} />
      <Typography variation="semibold.body.large">{localeStrings.try_steps}</Typography>
      <Instruction icon={PinPad} text={localeStrings.input_code_unlock_door} />
      <Instruction icon={TurnLock} text={localeStrings.turn_lock_manually} />
      <SlidingPanes panes={[start, device && <LockStatus device={device} />]} current={Math.min(stage, 1)} />
      <SlidingPanes takesFocus panes={[null, question, end]} current={stage} />
    </Page>
  )
}

function Instruction({ icon: Icon, text }: { icon: IconComponent; text: string }) {
  const { colors, spacing } = useTheme()
  return (
    <Panel style={{ alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.md }}>
      <Icon size={40} color={colors.textPrimary} />
      <Typography style={{ textAlign: 'center' }}>{text}</Typography>
    </Panel>
  )
}

const LockStatus = ({ device }: { device: DeviceRecord }) => (
  <LiveDeviceConfig>
    <LockBadge device={device} />
  </LiveDeviceConfig>
)

function LockBadge({ device }: { device: DeviceRecord }) {
  const { mutateAsync: mutate } = useDeviceMutation(device.id)
  const { status, subtitle } = useDeviceLockState({ device, mutate, options: labelOptions.lock })
  return (
    <LiveState text={subtitle}>
      <DeviceLockBadge status={status} size={150} />
    </LiveState>
  )
}
