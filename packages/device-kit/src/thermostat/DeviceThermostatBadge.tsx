import type { ComponentType } from 'react'
import { DeviceBadgeContainer, type DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceBadgeStaticContainer } from '../components/badge/DeviceBadgeStaticContainer'
import * as pictures from '../components/pictures/thermostat'
import type { BadgePicture } from '../components/pictures/createPicture'
import type { DeviceStateOptions } from '../config/options'
import { useDeviceBadgeComponent } from '../families/DeviceFamilyBadge'
import { getDeviceAttribute } from '../utils/attributes'
import type { DeviceRecord } from '../utils/records'
import type { DeviceKindStatus, DeviceStatus } from '../utils/status'
import { ThermostatAutoAdornment, ThermostatFanAdornment, useDeviceThermostatBadgeAdornment } from './adornments'
import type { ThermostatMode } from './converters'
import { DeviceBadgeThermostatDetail } from './DeviceBadgeThermostatDetail'
import { DeviceThermostatOptions } from './DeviceThermostatOptions'

type ThermostatBadgeProps = DeviceBadgeProps & {
  device?: DeviceRecord
  /** As the device reports it. */
  fanMode?: string
  /** With it, a thermostat that can heat in an emergency offers to. */
  onMode?: (mode: ThermostatMode) => void
}

export const DeviceThermostatBadge = (props: ThermostatBadgeProps) => (
  <DeviceBadgeContainer {...props} picture={useDeviceThermostatBadgeComponent(props.status)}>
    <Adornments {...props} />
  </DeviceBadgeContainer>
)

type StaticBadgeProps = ThermostatBadgeProps & {
  /** Degrees Fahrenheit inside, for the detailed picture. */
  currentTemp?: number
  deviceStateOptions?: DeviceStateOptions | null
}

export const DeviceThermostatBadgeStatic = ({ currentTemp, deviceStateOptions, ...props }: StaticBadgeProps) => (
  <DeviceBadgeStaticContainer
    {...props}
    badge={useDeviceThermostatBadgeComponent(props.status, deviceStateOptions)}
    badgeProps={{ currentTemp }}
  >
    <Adornments {...props} />
  </DeviceBadgeStaticContainer>
)

/** The common pictures come first: a thermostat that can't be reached has no temperature to show. */
function useDeviceThermostatBadgeComponent(
  status?: DeviceStatus,
  options?: DeviceStateOptions | null,
): ComponentType<{ size: number; currentTemp?: number }> | undefined {
  const common = useDeviceBadgeComponent(status)
  if (common) return common
  if (options?.isBadgeStatic && options.isBadgeDetail) return DeviceBadgeThermostatDetail
  return status && statusPictures[status]
}

const statusPictures: Partial<Record<DeviceStatus, BadgePicture>> = {
  paused: pictures.DeviceBadgeThermostatAway,
  ...({
    autoCool: pictures.DeviceBadgeThermostatCool,
    autoHeat: pictures.DeviceBadgeThermostatHeat,
    autoIdle: pictures.DeviceBadgeThermostatAuto,
    cool: pictures.DeviceBadgeThermostatCool,
    emergencyHeat: pictures.DeviceBadgeThermostatEmergencyHeat,
    fan: pictures.DeviceBadgeThermostatFan,
    heat: pictures.DeviceBadgeThermostatHeat,
    off: pictures.DeviceBadgeThermostatOff,
  } satisfies Record<DeviceKindStatus['thermostat'], BadgePicture>),
}

function Adornments({ device, onMode, ...badge }: ThermostatBadgeProps) {
  const { adornmentSize, shouldShowAdornmentAuto, shouldShowAdornmentFan } = useDeviceThermostatBadgeAdornment(badge)
  const modes = getDeviceAttribute('supported_modes', device?.attributes)?.split(',')
  return (
    <>
      {shouldShowAdornmentAuto && <ThermostatAutoAdornment size={adornmentSize} />}
      {shouldShowAdornmentFan && <ThermostatFanAdornment size={adornmentSize} />}
      {onMode && modes?.includes('emergency_heat') && (
        <DeviceThermostatOptions enableEmergencyHeat={() => onMode('emergency_heat')} size={adornmentSize} />
      )}
    </>
  )
}
