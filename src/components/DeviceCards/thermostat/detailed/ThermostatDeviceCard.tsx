import {
  DeviceCardSubtext,
  DeviceCardTitle,
  DeviceConfig,
  DeviceStateCard,
  type DeviceCardProps,
} from '@habitra/device-kit'
import { useDeviceThermostatState } from '@habitra/device-kit/thermostat'
import { convertTemperatureWithoutAbbreviation, FAHRENHEIT } from '@habitra/formatters'
import { WaterDrop } from '@habitra/icons'
import { Skeleton, useTheme, VStack } from '@habitra/native-ui'
import { common, device as deviceStrings } from '../../../../utils/strings'
import { Setpoints } from '../Setpoints'
import { useThermostatAwayMode } from '../useThermostatAwayMode'
import { DeviceThermostatBadge } from './DeviceThermostatBadge'
import { DeviceThermostatSetpointControl } from './DeviceThermostatSetpointControl'
import { NextScheduleLine } from './NextScheduleLine'

/** The detailed card: the temperature inside, the next schedule, and each setpoint with what it is for. */
export function ThermostatDeviceCard(props: DeviceCardProps) {
  const { device, deviceStateOptions: options, size = 'small' } = props
  const { spacing } = useTheme()
  const { temperatureScale } = DeviceConfig.useConfig()
  const state = useDeviceThermostatState({ ...props, ...useThermostatAwayMode(device.id), options })
  const { isOnline } = state
  const isReading = state.status === 'loading'
  // An old reading doesn't pass for the present one.
  const { temperature, humidity } = (!isReading && state.properties) || {}

  const title = (
    <VStack spacing={spacing.xs}>
      <DeviceCardTitle cardSize={size}>{device.name}</DeviceCardTitle>
      {isReading && <Skeleton width={84} textVariation="regular.caption.large" />}
      {isOnline && humidity && (
        <DeviceCardSubtext
          cardSize="large"
          text={common.localeStrings.formatString(deviceStrings.localeStrings.percent_humidity, humidity)}
          iconLeft={WaterDrop}
        />
      )}
    </VStack>
  )
  const details = (
    <>
      <Setpoints
        device={device}
        thermostat={state}
        direction="column"
        renderControl={({ temperature, ...setpoint }) => (
          <DeviceThermostatSetpointControl {...setpoint} currentTemp={temperature} />
        )}
      />
      {!isOnline && state.details}
    </>
  )
  return (
    <DeviceStateCard
      {...props}
      state={{ ...state, title, details }}
      slots={isOnline ? { subtitle: <NextScheduleLine device={device} /> } : undefined}
      badge={
        <DeviceThermostatBadge
          status={state.isLoading ? 'loading' : (state.desiredStatus ?? state.status)}
          currentTemp={
            temperature === undefined
              ? undefined
              : convertTemperatureWithoutAbbreviation(temperature, FAHRENHEIT, temperatureScale)
          }
          mode={state.normalizedMode}
          fanMode={state.normalizedFanMode}
          batteryLevel={state.batteryLevel}
        />
      }
    />
  )
}
