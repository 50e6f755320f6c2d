import {
  DeviceConfig,
  deviceCardBadgeSizes,
  DeviceStateCard,
  getDeviceAttribute,
  type DeviceCardProps,
} from '@habitra/device-kit'
import { DeviceThermostatBadge, useDeviceThermostatState, type AwayMode } from '@habitra/device-kit/thermostat'
import { convertAndFormatTemperature, FAHRENHEIT } from '@habitra/formatters'
import type { ChipProps } from '@habitra/native-ui'
import { common, device as deviceStrings } from '../../../../utils/strings'
import { Setpoints } from '../Setpoints'
import { DeviceThermostatSetpointControl } from './DeviceThermostatSetpointControl'

/** What the thermostat does, and the setpoints of its mode. */
export function DeviceThermostatCard(props: DeviceCardProps & AwayMode) {
  const { device, deviceStateOptions: options, size = 'small' } = props
  const state = useDeviceThermostatState({ ...props, options })
  const status = state.desiredStatus ?? state.status
  const emergency = useEmergencyChip(status === 'emergencyHeat' ? state.normalizedHeatingSetpoint : undefined)
  const details = (
    <>
      <Setpoints
        device={device}
        thermostat={state}
        direction="row"
        renderControl={({ temperature, ...setpoint }) => (
          <DeviceThermostatSetpointControl {...setpoint} label={temperature} />
        )}
      />
      {!state.isOnline && state.details}
    </>
  )
  return (
    <DeviceStateCard
      {...props}
      state={{ ...state, ...emergency, details }}
      badge={
        <DeviceThermostatBadge
          device={device}
          fanMode={getDeviceAttribute('fan_mode', device.attributes)}
          status={state.isLoading ? 'loading' : status}
          batteryLevel={state.batteryLevel}
          size={deviceCardBadgeSizes[size]}
          fillContainer
        />
      }
    />
  )
}

/** Emergency heat is expensive: the chip says so as long as it is on, also while the thermostat rests. */
function useEmergencyChip(setpoint: number | undefined) {
  const { temperatureScale } = DeviceConfig.useConfig()
  if (!setpoint) return undefined
  const temperature = convertAndFormatTemperature(setpoint, FAHRENHEIT, temperatureScale)
  const subtitleProps: ChipProps = { variation: 'outlined', style: { marginTop: 4 } }
  return {
    subtitle: common.localeStrings.formatString(deviceStrings.localeStrings.emergency_heating_to, temperature),
    subtitleColor: 'error' as const,
    subtitleProps,
  }
}
