import { VStack, type ChipProps } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { DeviceConfig } from '../config/DeviceConfig'
import type { DeviceStateOptions } from '../config/options'
import type { DeviceFamilyArguments } from '../families/useDeviceFamilyState'
import type { DeviceStatus } from '../utils/status'
import { DeviceHeader } from './DeviceHeader'

export type DeviceDetailProps = Pick<DeviceFamilyArguments, 'device' | 'mutate'> & {
  /** In place of those that are set for the device's kind. */
  deviceStateOptions?: DeviceStateOptions | null
  style?: StyleProp<ViewStyle>
}

type State = {
  status: DeviceStatus
  subtitle: string | null
  subtitleColor: ChipProps['color']
  subtitleProps?: ChipProps
}

type Props = Pick<DeviceDetailProps, 'device' | 'style'> & {
  state: State
  badge: ReactNode
  commands?: ReactNode
  /** Whether its commands are shown, too, while it can't take them. */
  keepsCommands?: boolean
}

/** One device large: its name and what it does, its picture, and its commands while it can take them. */
export function DeviceDetail({ device, state, badge, commands, keepsCommands, style }: Props) {
  const { spacing } = useTheme()
  const { status, subtitle, subtitleColor, subtitleProps } = state
  const canCommand = status !== 'occupied' && status !== 'offline'
  return (
    <VStack
      align="center"
      spacing={spacing.xl}
      style={[{ flexGrow: 1, alignSelf: 'stretch', paddingVertical: spacing.xl }, style]}
    >
      <DeviceHeader name={device.name} label={subtitle} labelColor={subtitleColor} labelProps={subtitleProps} />
      {badge}
      {canCommand || keepsCommands ? commands : null}
    </VStack>
  )
}

export const useDetailOptions = ({ device, deviceStateOptions }: DeviceDetailProps) =>
  DeviceConfig.useDeviceStateOptions({ device, deviceStateOptions })

type Command = { status: DeviceStatus; desiredStatus?: DeviceStatus; isLoading: boolean; batteryLevel?: number }

/** A badge that stands still shows where a command leads, the other one that it is on its way. */
export const getDetailBadge = (
  { status, desiredStatus, isLoading, batteryLevel }: Command,
  isStatic: boolean | undefined,
) => ({
  status: isLoading && !isStatic ? ('loading' as const) : (desiredStatus ?? status),
  batteryLevel,
  size: 160,
})
