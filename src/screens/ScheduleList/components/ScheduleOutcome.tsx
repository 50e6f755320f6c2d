import { isDeviceLevelKind, type DeviceLevelKind, type DeviceRecord } from '@habitra/device-kit'
import { VStack } from '@habitra/native-ui'
import { useState } from 'react'
import { DeviceCardSlider } from '../../../components/DeviceCards'
import { ModeButtons } from '../../../components/ModeButtons'
import { getOutcomeRules, type ScheduleRules } from '../../../utils/deviceOutcomes'
import { device as deviceStrings } from '../../../utils/strings'
import { useSchedule } from '../ScheduleContext'
import { localeStrings } from '../strings'
import { ThermostatScheduleCard } from './ThermostatScheduleCard'

export interface ScheduleOutcomeProps {
  device: DeviceRecord
  disabled: boolean
  /** Whether a finger moves something sideways. */
  onSlide: (isSliding: boolean) => void
}

/** Chooses what a schedule does to its device. */
export function ScheduleOutcome(props: ScheduleOutcomeProps) {
  const { kind, schedule } = getOutcomeRules(props.device.type) ?? {}
  if (kind === 'thermostat') return <ThermostatScheduleCard {...props} />
  if (!kind || !schedule) return null
  return isDeviceLevelKind(kind) ? (
    <LevelEditor {...props} kind={kind} schedule={schedule} />
  ) : (
    <StateEditor {...props} schedule={schedule} />
  )
}

const toModes = ({ choices }: ScheduleRules) =>
  choices.map(([value, label]) => ({ value, label: deviceStrings.localeStrings[label] }))

function useOutcome(deviceId: number, attribute: string) {
  const { scheduleData, updateSchedule } = useSchedule()
  const effect = scheduleData.device_attribute_effects.find((each) => each.attribute === attribute)
  return [effect?.target_state, (state: string) => updateSchedule(deviceId, attribute, state)] as const
}

interface StateEditorProps extends ScheduleOutcomeProps {
  schedule: ScheduleRules
}

function StateEditor({ device, disabled, schedule }: StateEditorProps) {
  const [state, setState] = useOutcome(device.id, schedule.attribute)
  return (
    <ModeButtons
      label={device.name}
      modes={toModes(schedule)}
      value={state === 'true' ? 'true' : 'false'}
      onChange={setState}
      disabled={disabled}
    />
  )
}

interface LevelEditorProps extends StateEditorProps {
  kind: DeviceLevelKind
}

function LevelEditor({ device, disabled, onSlide, kind, schedule }: LevelEditorProps) {
  const [state, setState] = useOutcome(device.id, schedule.attribute)
  // Only while a finger is on the slider: afterwards it would hide what the buttons choose.
  const [slide, setSlide] = useState<{ level?: number }>()
  const level = parseInt(state || '50', 10)
  const setActive = (isActive: boolean) => {
    setSlide(isActive ? {} : undefined)
    onSlide(isActive)
  }
  return (
    <VStack>
      <DeviceCardSlider
        aria-label={localeStrings.formatString(
          localeStrings[schedule.slider ?? 'shade_level'],
          device.name || deviceStrings.localeStrings[kind],
        )}
        value={slide?.level ?? level}
        disabled={disabled}
        onSlidingLevelChange={(reached) => setSlide((current) => current && { level: reached })}
        onValueChange={(chosen) => setState(String(Math.round(chosen)))}
        setActive={setActive}
        style={{ marginHorizontal: 0, marginTop: 0, marginBottom: 24 }}
      />
      <ModeButtons
        label={device.name}
        modes={toModes(schedule)}
        value={level > 0 ? '100' : '0'}
        onChange={setState}
        disabled={disabled}
      />
    </VStack>
  )
}
