import { DeviceThermostatBadge } from '@habitra/device-kit/thermostat'
import { Slider } from '@habitra/forms'
import { convertAndFormatTemperature, FAHRENHEIT } from '@habitra/formatters'
import { AssistiveText, ListItemValue, useRadioKeys, useTheme, VStack } from '@habitra/native-ui'
import { View } from 'react-native'
import { ChoiceRow } from '../../../components/FormFields'
import { getSetpointAssistiveText } from '../../../components/SetpointGuardrails'
import { useTemperatureScale } from '../../../hooks/temperatureScale'
import { localeStrings } from '../strings'
import type { CauseControlProps } from './DeviceCausePicker'
import { getTemperatureRange, isPossible, toStorableCause, type Operator } from './temperatureCause'

/** The temperature that the thermostat has to read, and how it compares. */
export function Thermostat({ device, value, operators, onChange }: CauseControlProps) {
  const { spacing } = useTheme()
  const temperatureScale = useTemperatureScale()
  const temperature = Number(value.current_temp)
  const operator = operators.current_temp ?? '=='
  const hint = getSetpointAssistiveText({ device, mode: 'auto', temperatureScale })

  const change = (changes: { temperature?: number; operator?: Operator }) => {
    const cause = toStorableCause({ temperature, operator, ...changes }, device, temperatureScale)
    onChange('current_temp', cause.temperature, cause.operator)
  }

  return (
    <VStack align="center" spacing={spacing.lg} width="100%" style={{ paddingVertical: spacing.xl }}>
      <DeviceThermostatBadge device={device} status={temperature > 75 ? 'heat' : 'cool'} size={200} />
      {hint ? <AssistiveText>{hint}</AssistiveText> : null}
      <Slider
        aria-label={localeStrings.temperature}
        value={temperature}
        {...getTemperatureRange(device, temperatureScale)}
        step={1}
        formatValue={(degrees) => convertAndFormatTemperature(degrees, FAHRENHEIT, temperatureScale)}
        onValueChange={(degrees) => change({ temperature: degrees })}
        style={{ width: '80%' }}
      />
      <OperatorSelect
        selected={operator}
        isDisabled={(choice) => !isPossible({ temperature, operator: choice }, device)}
        onSelect={(choice) => change({ operator: choice })}
      />
    </VStack>
  )
}

interface OperatorSelectProps {
  selected: Operator
  isDisabled: (operator: Operator) => boolean
  onSelect: (operator: Operator) => void
}

function OperatorSelect({ selected, isDisabled, onSelect }: OperatorSelectProps) {
  const { higher_than, lower_than, exactly, comparison } = localeStrings
  const options = [
    { value: '>', title: higher_than },
    { value: '<', title: lower_than },
    { value: '==', title: exactly },
  ] as const
  const { groupRef, getTabIndex } = useRadioKeys({ start: options.findIndex(({ value }) => value === selected) })
  return (
    <View ref={groupRef} role="radiogroup" aria-label={comparison} style={{ width: '100%' }}>
      {options.map(({ value, title }, index) => (
        <ChoiceRow
          key={value}
          label={title}
          selected={value === selected}
          disabled={isDisabled(value)}
          onSelect={() => onSelect(value)}
          tabIndex={getTabIndex(index)}
        >
          <ListItemValue>{title}</ListItemValue>
        </ChoiceRow>
      ))}
    </View>
  )
}
