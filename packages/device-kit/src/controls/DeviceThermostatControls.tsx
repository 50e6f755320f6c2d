/*
 * Draws the controls of a thermostat: a choice of mode, a choice of fan mode and the setpoint
 * sliders that matter in the current mode. Setpoints arrive in degrees Fahrenheit, are converted
 * to the shown scale for the slider, and are converted back before a callback gets them, so the
 * caller deals with one unit. No state is kept here: choices and slid values leave through the
 * callbacks and come back as props.
 */
import { convertTemperature, FAHRENHEIT, formatTemperature } from '@habitra/formatters'
import {
  ButtonGroup,
  groupTitle,
  plainText,
  Skeleton,
  Slider,
  Typography,
  VStack,
  type SliderProps,
} from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import type { ComponentType, ReactNode } from 'react'
import type { DeviceDisplayConfig } from '../config/DeviceConfig'
import { deviceThermostatSetpointsToModes, type ThermostatFanMode, type ThermostatMode } from '../thermostat/converters'
import type { DeviceStatus } from '../utils/status'

type Scale = DeviceDisplayConfig['temperatureScale']

type Props = {
  status: DeviceStatus
  /** Both are absent until the thermostat has told them. */
  mode?: ThermostatMode
  fanMode?: ThermostatFanMode
  /** How temperatures are shown; they come and go in degrees Fahrenheit. */
  thermostatScale?: Scale
  /**
   * The setpoints do more than place the sliders: the modes on offer are worked out from them as
   * well.
   */
  heatingSetpoint?: number
  coolingSetpoint?: number
  onHeatingSetpointChange?: (setpoint: number) => void
  onCoolingSetpointChange?: (setpoint: number) => void
  onHeatingSetpointSlidingComplete?: (setpoint: number) => void
  onCoolingSetpointSlidingComplete?: (setpoint: number) => void
  onMode: (mode: ThermostatMode) => void
  onFanMode: (fanMode: ThermostatFanMode) => void
  modeDisabled?: boolean
  fanModeDisabled?: boolean
  SliderComponent?: ComponentType<SliderProps>
}

/**
 * When the setpoints yield no list of modes, the group gets an empty one. The mode decides on the
 * sliders: 'heat' and 'emergency_heat' bring the heating one, 'cool' the cooling one, 'auto' both,
 * and 'off' or a missing mode neither.
 */
export function DeviceThermostatControls({
  status,
  mode,
  fanMode,
  thermostatScale = FAHRENHEIT,
  heatingSetpoint,
  coolingSetpoint,
  onHeatingSetpointChange,
  onCoolingSetpointChange,
  onHeatingSetpointSlidingComplete,
  onCoolingSetpointSlidingComplete,
  onMode,
  onFanMode,
  modeDisabled,
  fanModeDisabled,
  SliderComponent = Slider,
}: Props) {
  // What both sliders have in common; in 'auto' they are drawn together and differ in title,
  // setpoint and callbacks.
  const slider = { status, scale: thermostatScale, SliderComponent }
  return (
    <VStack align="center" spacing={16} width={260}>
      <Choice
        title="Mode"
        options={deviceThermostatSetpointsToModes({ heatingSetpoint, coolingSetpoint }) ?? []}
        value={mode}
        onChangeValue={onMode}
        disabled={modeDisabled}
      />
      <Choice
        title="Fan Mode"
        options={fanModes}
        value={fanMode}
        onChangeValue={onFanMode}
        disabled={fanModeDisabled}
      />
      {(mode === 'heat' || mode === 'auto' || mode === 'emergency_heat') && (
        <SetpointSlider
          {...slider}
          title="Heating to"
          setpoint={heatingSetpoint}
          onChange={onHeatingSetpointChange}
          onComplete={onHeatingSetpointSlidingComplete}
        />
      )}
      {(mode === 'cool' || mode === 'auto') && (
        <SetpointSlider
          {...slider}
          title="Cooling to"
          setpoint={coolingSetpoint}
          onChange={onCoolingSetpointChange}
          onComplete={onCoolingSetpointSlidingComplete}
        />
      )}
    </VStack>
  )
}

/**
 * Fixed, unlike the modes, which depend on the setpoints.
 */
const fanModes: ThermostatFanMode[] = ['auto', 'on']

type ChoiceProps<Value> = {
  title: string
  options: Value[]
  value?: Value
  onChangeValue: (value: Value) => void
  disabled?: boolean
}

/**
 * An undefined value means that the thermostat hasn't told it yet, so a skeleton holds the place
 * and nothing can be chosen before the current choice is known. Each option serves as its own
 * label. `extends string` also keeps the type parameter from being parsed as a JSX tag.
 */
const Choice = <Value extends string>({ title, options, value, ...group }: ChoiceProps<Value>) => (
  <Section title={title} isGroup>
    {value === undefined ? (
      <Skeleton height={46} style={{ borderRadius: 5 }} />
    ) : (
      <ButtonGroup
        {...group}
        label={title}
        value={value}
        options={options.map((option) => ({ label: option, value: option }))}
      />
    )}
  </Section>
)

type SetpointSliderProps = {
  title: string
  status: DeviceStatus
  scale: Scale
  setpoint?: number
  onChange?: (setpoint: number) => void
  onComplete?: (setpoint: number) => void
  SliderComponent: ComponentType<SliderProps>
}

/**
 * Works in the shown scale on the inside and in Fahrenheit on the outside: a setpoint of 77 puts a
 * Celsius slider at 25. 'loading' disables the slider, while 'off' only greys its range and leaves
 * it usable.
 */
function SetpointSlider({
  title,
  status,
  scale,
  setpoint = 0,
  onChange,
  onComplete,
  SliderComponent,
}: SetpointSliderProps) {
  const { colorByMode } = useTheme()
  // Every value that leaves the slider has to pass through here. In Celsius the result can have a
  // fraction: 21 becomes 69.8.
  const toFahrenheit = (value: number) => convertTemperature(value, scale, FAHRENHEIT)
  return (
    <Section title={title}>
      <SliderComponent
        aria-label={title}
        value={convertTemperature(setpoint, FAHRENHEIT, scale)}
        {...ranges[scale]}
        formatValue={(value) => formatTemperature(value, scale)}
        onValueChange={(value) => onChange?.(toFahrenheit(value))}
        onSlidingComplete={(value) => onComplete?.(toFahrenheit(value))}
        disabled={status === 'loading'}
        rangeStyle={status === 'off' && { backgroundColor: colorByMode('gray300', 'gray600') }}
        adornmentStyle={{ flexBasis: 'auto', paddingHorizontal: 0, marginLeft: 16 }}
        style={{ width: 260 }}
      />
    </Section>
  )
}

/**
 * Limits in the shown scale, because the slider's value is already converted when they apply. The
 * rows match only roughly: 15 to 32 °C is 59 to 89.6 °F, and a step of 0.5 °C is 0.9 °F.
 */
const ranges: Record<Scale, { min: number; max: number; step: number }> = {
  fahrenheit: { min: 60, max: 90, step: 1 },
  celsius: { min: 15, max: 32, step: 0.5 },
}

/** The title is hidden from screen readers where the control says it. */
const Section = ({ title, isGroup, children }: { title: string; isGroup?: boolean; children: ReactNode }) => (
  <VStack spacing={8} width="100%">
    <Typography variation="semibold.title.four" {...plainText} aria-hidden {...(isGroup && groupTitle)}>
      {title}
    </Typography>
    {children}
  </VStack>
)
