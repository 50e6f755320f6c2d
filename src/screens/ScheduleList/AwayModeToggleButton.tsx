import type { DeviceRecord } from '@habitra/device-kit'
import { FAHRENHEIT, type TemperatureUnit } from '@habitra/formatters'
import { AwayMode, type IconComponent } from '@habitra/icons'
import { Button, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useAwayMode } from '../../hooks/awayMode'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import type { AwayModeRecord } from '../../utils/awayMode'
import { convertAndRoundTemperature } from '../../utils/deviceOutcomes'
import { useUnitInfo } from '../../utils/units'
import { localeStrings } from './strings'

/** Tells whether away mode is set up and what it does to the thermostat; leads to its settings. */
export function AwayModeToggleButton({ device: { id: deviceId, paused = false } }: { device: DeviceRecord }) {
  const { colors, colorByMode } = useTheme()
  const { navigate } = useNavigation()
  const { data: unit } = useUnitInfo()
  const { data: awayMode, configured } = useAwayMode()
  const temperatureScale = useTemperatureScale()
  const isHeld = configured && paused && getSetting(awayMode, 'mode') !== 'off'
  const color = isHeld ? colors.primaryInverse : colors.primary
  return (
    <Button
      variation="plain"
      size="small"
      iconLeft={configured ? (isHeld ? InverseAwayMode : AwayMode) : undefined}
      onPress={() => navigate(configured ? 'AwayModeSettings' : 'AwayModeSettingsNotConfigured', { deviceId, unit })}
      style={{
        borderWidth: 1,
        borderColor: isHeld ? colorByMode('primary', 'white') : colors.primary,
        backgroundColor: isHeld ? colorByMode('primary', 'white') : 'transparent',
      }}
      textStyle={{ fontSize: 14, textTransform: 'uppercase', color }}
    >
      {configured ? getConfiguredTitle(awayMode, temperatureScale, paused) : localeStrings.set_away_mode}
    </Button>
  )
}

const InverseAwayMode: IconComponent = (props) => <AwayMode {...props} color={useTheme().colors.primaryInverse} />

function getConfiguredTitle(awayMode: AwayModeRecord | undefined, scale: TemperatureUnit, isPaused: boolean) {
  const { away, away_off } = localeStrings
  if (!isPaused) return `${away} •  ${away_off}`
  const temperatures = ['heating_setpoint', 'cooling_setpoint']
    .map((name) => parseFloat(String(getSetting(awayMode, name))))
    .filter(Number.isFinite)
    .map((fahrenheit) => convertAndRoundTemperature(fahrenheit, FAHRENHEIT, scale))
  return `${away} • ${getSetting(awayMode, 'mode') ?? ''} ${temperatures.join('-')}${temperatures.length ? '°' : ''}`
}

const getSetting = (awayMode: AwayModeRecord | undefined, name: string) =>
  awayMode?.settings?.find((setting) => setting.name === name)?.state
