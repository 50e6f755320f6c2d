import {
  DeviceConfig,
  deviceLabels,
  DeviceContactSensorBadge,
  DeviceMotionSensorBadge,
  useDeviceContactSensorState,
  useDeviceMotionSensorState,
  type DeviceRecord,
  type DeviceStateOptions,
  type DeviceUIType,
} from '@habitra/device-kit'
import { DeviceLock, DeviceThermostat } from '@habitra/device-kit/details'
import { LiveRegion } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { labelOptions, useDeviceMutation } from '../../components/DeviceCards'
import { getSetpointAssistiveText } from '../../components/SetpointGuardrails'
import { getFollowedDevice, useAreReadingsCurrent } from '../../hooks/devices'
import { useTemperatureScale } from '../../hooks/temperatureScale'

/**
 * Goes around a device that is being tried out. It replaces what the app says around device cards: here a late or refused
 * command is what the resident is asked about, so no banner tells of it and nobody counts it.
 */
export const LiveDeviceConfig = ({ children }: PropsWithChildren) => (
  <DeviceConfig.Provider
    isConfigLoaded
    areReadingsCurrent={useAreReadingsCurrent()}
    getDevice={getFollowedDevice}
    config={{ temperatureScale: useTemperatureScale() }}
    deviceStateOptions={labelOptions}
  >
    {children}
  </DeviceConfig.Provider>
)

/** The device as it is at the moment, with its commands if it has any. */
export function LiveDevice({ device, kind }: { device: DeviceRecord; kind: DeviceUIType }) {
  const Control = controls[kind]
  return (
    Control && (
      <LiveDeviceConfig>
        <Control device={device} />
      </LiveDeviceConfig>
    )
  )
}

/** A picture of the device's state, which screen readers follow by its words. */
export const LiveState = ({ text, children }: PropsWithChildren<{ text: string | null | undefined }>) => (
  <LiveRegion accessible role="status" text={text} aria-label={text ?? undefined} style={{ alignItems: 'center' }}>
    {children}
  </LiveRegion>
)

interface ControlProps {
  device: DeviceRecord
}

function LockControl({ device }: ControlProps) {
  const { mutateAsync } = useDeviceMutation(device.id)
  return (
    <DeviceLock
      device={{ ...device, name: '' }}
      mutate={mutateAsync}
      deviceStateOptions={{ ...lockLimits, labels: labelOptions.lock.labels }}
      actionButtonProps={{ variation: 'muted', size: 'small' }}
      style={compact}
    />
  )
}

/** The question about the device follows at once. */
const compact = { flexGrow: 0, paddingVertical: 0 }

/** A lock's commands go out at once. Milliseconds. */
const lockLimits: DeviceStateOptions = { debounceMutation: false, timeout: 10_000 }

function ThermostatControl({ device }: ControlProps) {
  const { mutateAsync } = useDeviceMutation(device.id)
  const temperatureScale = useTemperatureScale()
  const { status, action } = labelOptions.thermostat.labels?.thermostat ?? deviceLabels.thermostat
  const setpointAssistiveText = getSetpointAssistiveText({ device, temperatureScale })
  return (
    <DeviceThermostat
      device={{ ...device, name: '' }}
      mutate={mutateAsync}
      deviceStateOptions={{
        debounceMutation: 1000,
        timeout: 15_000,
        // What it does is for the resident to tell, but not that nobody reaches it.
        labels: {
          thermostat: {
            status: { ...status, subtitle: device.online ? null : undefined },
            action: { ...action, setpointAssistiveText },
          },
        },
      }}
      style={compact}
    />
  )
}

function ContactSensor({ device }: ControlProps) {
  const { mutateAsync: mutate } = useDeviceMutation(device.id)
  const { status, subtitle } = useDeviceContactSensorState({ device, mutate, options: labelOptions.contactSensor })
  return (
    <LiveState text={subtitle}>
      <DeviceContactSensorBadge status={status} size={150} />
    </LiveState>
  )
}

function MotionSensor({ device }: ControlProps) {
  const { mutateAsync: mutate } = useDeviceMutation(device.id)
  const { status, subtitle } = useDeviceMotionSensorState({ device, mutate, options: labelOptions.motionSensor })
  return (
    <LiveState text={subtitle}>
      <DeviceMotionSensorBadge status={status} size={150} />
    </LiveState>
  )
}

const controls: Partial<Record<DeviceUIType, (props: ControlProps) => React.ReactNode>> = {
  lock: LockControl,
  thermostat: ThermostatControl,
  contactSensor: ContactSensor,
  motionSensor: MotionSensor,
}
