import type { DeviceRecord } from '@habitra/device-kit'
import { VStack } from '@habitra/native-ui'
import { useState, type ComponentType } from 'react'
import { DeviceCardSlider } from '../../../components/DeviceCards'
import { ModeButtons } from '../../../components/ModeButtons'
import type { ByType, OutcomeType } from '../../../utils/deviceOutcomes'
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
  const Editor = editors[props.device.type]
  return Editor && <Editor {...props} />
}

const editors: ByType<OutcomeType, ComponentType<ScheduleOutcomeProps>> = {
  thermostat: ThermostatScheduleCard,
  entry_control: (props) => (
    <StateEditor
      {...props}
      attribute="locked"
      choices={[
        ['true', 'lock'],
        ['false', 'unlock'],
      ]}
    />
  ),
  garage_door_controller: (props) => (
    <StateEditor
      {...props}
      attribute="open"
      choices={[
        ['false', 'shade_closed'],
        ['true', 'open'],
      ]}
    />
  ),
  switch_binary: (props) => (
    <StateEditor
      {...props}
      attribute="on"
      choices={[
        ['false', 'off'],
        ['true', 'on'],
      ]}
    />
  ),
  switch_multilevel: (props) => (
    <LevelEditor
      {...props}
      name="brightness"
      kind="dimmer"
      choices={[
        ['0', 'off'],
        ['100', 'on'],
      ]}
    />
  ),
  shade_control: (props) => (
    <LevelEditor
      {...props}
      name="shade_level"
      kind="shades"
      choices={[
        ['0', 'shade_closed'],
        ['100', 'open'],
      ]}
    />
  ),
}

type Choice = readonly [state: string, label: keyof typeof deviceStrings.english]

const toModes = (choices: readonly Choice[]) =>
  choices.map(([value, label]) => ({ value, label: deviceStrings.localeStrings[label] }))

function useOutcome(deviceId: number, attribute: string) {
  const { scheduleData, updateSchedule } = useSchedule()
  const effect = scheduleData.device_attribute_effects.find((each) => each.attribute === attribute)
  return [effect?.target_state, (state: string) => updateSchedule(deviceId, attribute, state)] as const
}

interface StateEditorProps extends ScheduleOutcomeProps {
  attribute: string
  choices: readonly Choice[]
}

function StateEditor({ device, disabled, attribute, choices }: StateEditorProps) {
  const [state, setState] = useOutcome(device.id, attribute)
  return (
    <ModeButtons
      label={device.name}
      modes={toModes(choices)}
      value={state === 'true' ? 'true' : 'false'}
      onChange={setState}
      disabled={disabled}
    />
  )
}

interface LevelEditorProps extends ScheduleOutcomeProps {
  name: 'brightness' | 'shade_level'
  /** Stands for the name of a device that has none. */
  kind: 'dimmer' | 'shades'
  choices: readonly Choice[]
}

function LevelEditor({ device, disabled, onSlide, name, kind, choices }: LevelEditorProps) {
  const [state, setState] = useOutcome(device.id, 'level')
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
        aria-label={localeStrings.formatString(localeStrings[name], device.name || localeStrings[kind])}
        value={slide?.level ?? level}
        disabled={disabled}
        onSlidingLevelChange={(reached) => setSlide((current) => current && { level: reached })}
        onValueChange={(chosen) => setState(String(Math.round(chosen)))}
        setActive={setActive}
        style={{ marginHorizontal: 0, marginTop: 0, marginBottom: 24 }}
      />
      <ModeButtons
        label={device.name}
        modes={toModes(choices)}
        value={level > 0 ? '100' : '0'}
        onChange={setState}
        disabled={disabled}
      />
    </VStack>
  )
}
