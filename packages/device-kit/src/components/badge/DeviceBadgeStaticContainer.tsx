import type { ComponentType, ReactNode } from 'react'
import { View } from 'react-native'
import { DeviceBadgeBatteryLevel } from '../pictures/battery'
import { DeviceBadgeContainerFill } from './DeviceBadgeContainerFill'
import { useDeviceBadgeAdornments, useDeviceBadgeSize } from './sizes'

/** What a picture that shows a temperature needs, in degrees Fahrenheit. */
type Reading = { currentTemp?: number }

type Props = {
  badge?: ComponentType<{ size: number } & Reading>
  badgeProps?: Reading
  batteryLevel?: number
  size: number
  fillContainer?: boolean
  /** Drawn over the picture. */
  children?: ReactNode
}

/** A badge that stands still; without a picture there is none. */
export function DeviceBadgeStaticContainer({
  badge: Picture,
  badgeProps,
  batteryLevel,
  size,
  fillContainer = false,
  children,
}: Props) {
  const { adornmentSize } = useDeviceBadgeAdornments({ size })
  const pictureSize = useDeviceBadgeSize({ size, fillContainer })
  if (!Picture) return null
  return (
    <DeviceBadgeContainerFill size={size} fillContainer={fillContainer}>
      <Picture size={pictureSize} {...badgeProps} />
      {children}
      {batteryLevel ? (
        <View style={{ position: 'absolute', right: 0, bottom: 0 }}>
          <DeviceBadgeBatteryLevel size={adornmentSize} batteryLevel={batteryLevel} />
        </View>
      ) : null}
    </DeviceBadgeContainerFill>
  )
}
