import { transformUpdate } from '@habitra/device-kit'
import {
  deviceThermostatAttributesToProperties,
  deviceThermostatSetpointsToModes,
} from '@habitra/device-kit/thermostat'
import { useKeptFocus } from '@habitra/hooks'
import { Auto, CeilingFan, Flame, Power, Snowflake } from '@habitra/icons'
import { AssistiveText, HStack, useTheme, VStack } from '@habitra/native-ui'
import { useState, type ComponentProps } from 'react'
import { View } from 'react-native'
import { DeviceThermostatSetpointControl, setpointShare } from '../../../components/DeviceCards/thermostat'
import { ModeButtons } from '../../../components/ModeButtons'
import { getSetpointAssistiveText, getSetpointLimits } from '../../../components/SetpointGuardrails'
import { useTemperatureScale } from '../../../hooks/temperatureScale'
import { getInitialDeviceOutcomeAttributes, setpointsByMode } from '../../../utils/deviceOutcomes'
import { device as deviceStrings } from '../../../utils/strings'
import { useSchedule } from '../ScheduleContext'
import { localeStrings } from '../strings'
import { formatTemperature } from '../summary'
import type { ScheduleOutcomeProps } from './ScheduleOutcome'

type SetpointName = 'cooling_setpoint' | 'heating_setpoint'
type Setpoints = Record<SetpointName, string>

/** Chooses a thermostat's mode, the setpoints of that mode and the fan's. */
export function ThermostatScheduleCard({ device, ...props }: ScheduleOutcomeProps) {
  const { spacing } = useTheme()
  const temperatureScale = useTemperatureScale()
  const { scheduleData, savedSchedule, updateSchedule } = useSchedule()
  const disabled = props.disabled || scheduleData.is_system_generated
  const { id, attributes, ui_control_options: options } = device

  const stateOf = (name: string, schedule = scheduleData) =>
    schedule.device_attribute_effects.find(({ attribute }) => attribute === name)?.target_state
  const mode = stateOf('mode')

  // A mode that has no use for a setpoint takes it out of the schedule: it comes back with the next one that has.
  const [held, setHeld] = useState<Partial<Setpoints>>({})
  const starting = getInitialDeviceOutcomeAttributes('thermostat', true, device)
  const read = (name: SetpointName) =>
    stateOf(name) || held[name] || stateOf(name, savedSchedule) || String(starting[name])
  const setpoints = { cooling_setpoint: read('cooling_setpoint'), heating_setpoint: read('heating_setpoint') }

  const setSetpoints = (nextMode: string | undefined, name: SetpointName, changed = setpoints) => {
    const states = Object.entries(changed).map(([each, state]) => ({ name: each, state }))
    const updates = transformUpdate({ name, state: changed[name] }, undefined, states, options)
    // Only together do they have to keep their distance. The schedule holds also the one that stays.
    const used = nextMode === 'auto' ? [...states, ...updates] : updates.slice(0, 1)
    used.forEach((update) => updateSchedule(id, update.name, update.state))
    setHeld({ ...changed, ...Object.fromEntries(used.map((update) => [update.name, update.state])) })
  }
  const chooseMode = (chosen: string) => {
    updateSchedule(id, 'mode', chosen)
    const leads = chosen === 'cool' || (chosen === 'auto' && mode === 'cool') ? 'cooling_setpoint' : 'heating_setpoint'
    if (setpointsByMode[chosen]?.length) setSetpoints(chosen, leads)
    else setHeld(setpoints)
  }

  const { minCoolSetpoint = -Infinity, maxHeatSetpoint = Infinity } = getSetpointLimits(options)
  const hint = getSetpointAssistiveText({ device, mode: mode ?? '', temperatureScale })
  const renderSetpoint = (name: SetpointName) => {
    const value = Number(setpoints[name])
    const step = (by: number) => () => setSetpoints(mode, name, { ...setpoints, [name]: String(value + by) })
    return (
      <Setpoint
        variant={name === 'cooling_setpoint' ? 'cool' : 'heat'}
        color={name === 'cooling_setpoint' ? 'blueText' : 'redSalmonText'}
        label={formatTemperature(value, temperatureScale)}
        disabled={disabled}
        incrementDisabled={disabled || (name === 'heating_setpoint' && value >= maxHeatSetpoint)}
        decrementDisabled={disabled || (name === 'cooling_setpoint' && value <= minCoolSetpoint)}
        onIncrement={step(1)}
        onDecrement={step(-1)}
      />
    )
  }

  const modes = deviceThermostatSetpointsToModes(deviceThermostatAttributesToProperties(attributes)) ?? allModes
  // A choice that the thermostat has no place for would be lost.
  const hasFan = attributes?.some(({ name }) => name === 'fan_mode')
  const { auto, on, fan_mode } = deviceStrings.localeStrings
  return (
    <VStack spacing={spacing.lg}>
      <ModeButtons
        label={deviceStrings.localeStrings.mode}
        isLabelShown
        modes={modes.map((value) => ({
          value,
          label: value === 'auto' ? auto : localeStrings[value],
          icon: modeIcons[value],
        }))}
        value={modes.find((each) => each === mode)}
        onChange={chooseMode}
        disabled={disabled}
      />
      {(mode === 'heat' || mode === 'cool' || mode === 'auto') && (
        <VStack spacing={spacing.xs}>
          {/* It stays while a save runs: the buttons below would jump. */}
          {hint && !scheduleData.is_system_generated ? <AssistiveText>{hint}</AssistiveText> : null}
          <HStack wrap spacing={spacing.sm}>
            {mode !== 'cool' && renderSetpoint('heating_setpoint')}
            {mode !== 'heat' && renderSetpoint('cooling_setpoint')}
          </HStack>
        </VStack>
      )}
      {hasFan && mode !== 'off' && (
        <ModeButtons
          label={fan_mode}
          isLabelShown
          modes={[
            { value: 'auto', label: auto, icon: Auto },
            { value: 'on', label: on, icon: CeilingFan },
          ]}
          value={stateOf('fan_mode')}
          onChange={(chosen) => updateSchedule(id, 'fan_mode', chosen)}
          disabled={disabled}
        />
      )}
    </VStack>
  )
}

const allModes = ['heat', 'cool', 'auto', 'off'] as const
const modeIcons = { auto: Auto, cool: Snowflake, heat: Flame, off: Power }

/** The step that reaches the limit leaves the keyboard at the way back. */
function Setpoint({ onIncrement, onDecrement, ...props }: ComponentProps<typeof DeviceThermostatSetpointControl>) {
  const { area, notePress } = useKeptFocus()
  const keepingFocus = (step: () => void) => () => {
    notePress()
    step()
  }
  return (
    <View ref={area} aria-disabled={props.disabled} style={setpointShare}>
      <DeviceThermostatSetpointControl
        {...props}
        onIncrement={keepingFocus(onIncrement)}
        onDecrement={keepingFocus(onDecrement)}
      />
    </View>
  )
}
