/*
 * Joins the state of a thermostat to the common detail view. The options are settled first, since
 * both the state and the choice of badge depend on them; the state then supplies the badge, the
 * header and the commands.
 */
import { DeviceThermostatBadge, DeviceThermostatBadgeStatic } from '../thermostat/DeviceThermostatBadge'
import { useDeviceThermostatState } from '../thermostat/useDeviceThermostatState'
import { DeviceDetail, getDetailBadge, useDetailOptions, type DeviceDetailProps } from './DeviceDetail'

export function DeviceThermostat(props: DeviceDetailProps) {
  const { device } = props
  const options = useDetailOptions(props)
  const state = useDeviceThermostatState({ ...props, options, variation: 'detail' })
  // With 'cool' desired and the command still running, the moving badge gets 'loading' and the
  // static one 'cool'.
  const badge = { ...getDetailBadge(state, options?.isBadgeStatic), device, onMode: state.onMode }
  return (
    <DeviceDetail
      {...props}
      state={state}
      badge={
        options?.isBadgeStatic ? (
          <DeviceThermostatBadgeStatic
            {...badge}
            deviceStateOptions={options}
            currentTemp={state.normalizedProperties?.temperature}
          />
        ) : (
          <DeviceThermostatBadge {...badge} />
        )
      }
      commands={state.detailActions}
    />
  )
}
