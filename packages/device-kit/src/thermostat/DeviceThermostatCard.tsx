import { deviceCardBadgeSizes, DeviceStateCard, type DeviceCardProps } from '../families/DeviceFamilyCard'
import { getDeviceAttribute } from '../utils/attributes'
import { DeviceThermostatBadge } from './DeviceThermostatBadge'
import { useDeviceThermostatState } from './useDeviceThermostatState'
import type { AwayMode } from './useThermostat'

export function DeviceThermostatCard(props: DeviceCardProps & AwayMode) {
  const { device, deviceStateOptions: options, size = 'small' } = props
  const state = useDeviceThermostatState({ ...props, options })
  return (
    <DeviceStateCard
      {...props}
      state={state}
      badge={
        <DeviceThermostatBadge
          device={device}
          fanMode={getDeviceAttribute('fan_mode', device.attributes)}
          onMode={state.onMode}
          status={state.isLoading ? 'loading' : (state.desiredStatus ?? state.status)}
          batteryLevel={state.batteryLevel}
          size={deviceCardBadgeSizes[size]}
          fillContainer
        />
      }
    />
  )
}
