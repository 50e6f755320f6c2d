import { useTheme } from '@habitra/tokens'
import { useEffect, type ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated'
import Svg, { Circle, G, Path } from 'react-native-svg'
import { useDeviceBadgeAdornments } from '../components/badge/sizes'
import { letterA } from '../components/pictures/thermostat'
import type { DeviceStatus } from '../utils/status'

type Corner = Pick<ViewStyle, 'top' | 'left' | 'right' | 'bottom'>

/** Slides into its corner once the picture below has come. */
function Adornment({ corner, testID, children }: { corner: Corner; testID?: string; children: ReactNode }) {
  const entrance = useSharedValue(0)
  useEffect(() => {
    entrance.set(withDelay(850, withSpring(1, { overshootClamping: true })))
  }, [entrance])
  const style = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    transform: [{ translateY: 4 * (entrance.get() - 1) }],
  }))
  return (
    <Animated.View testID={testID} style={[{ position: 'absolute', ...corner }, style]}>
      {children}
    </Animated.View>
  )
}

export function ThermostatAutoAdornment({ size }: { size: number }) {
  const { colors } = useTheme()
  return (
    <Adornment corner={{ top: 0, left: 0 }}>
      <Svg width={size} height={size} viewBox="0 0 71 71" fill="none">
        <Circle
          cx={35.5}
          cy={35.5}
          r={33.5}
          fill={colors.purpleMutedBackground}
          stroke={colors.deviceBadgeAdornmentStroke}
          strokeWidth={4}
        />
        <G transform="translate(35.5 35.5) scale(0.48) translate(-128 -126)">
          <Path d={letterA} stroke={colors.purpleText} strokeWidth={17} strokeLinecap="round" strokeLinejoin="round" />
        </G>
      </Svg>
    </Adornment>
  )
}

export function ThermostatFanAdornment({ size }: { size: number }) {
  const { colors } = useTheme()
  return (
    <Adornment corner={{ bottom: 0, left: 0 }} testID="ThermostatFanAdornment">
      <Svg width={size} height={size} viewBox="0 0 22 22" fill="none">
        <Circle
          cx={11}
          cy={11}
          r={10}
          fill={colors.backgroundMutedSecondary}
          stroke={colors.deviceBadgeAdornmentStroke}
          strokeWidth={2}
        />
        {[0, 120, 240].map((turn) => (
          <Path
            key={turn}
            d="M10.4 9.6C8 8.6 7.8 4.8 10.6 4.4c2.6-.3 4 2 2.8 3.6-.8 1-1.8 1-2.2 2Z"
            fill={colors.iconTier1}
            transform={`rotate(${turn} 11 11)`}
          />
        ))}
        <Circle cx={11} cy={11} r={1.3} fill={colors.iconTier1} />
      </Svg>
    </Adornment>
  )
}

type Badge = { fanMode?: string; size: number; status?: DeviceStatus }

/** What a thermostat's badge carries over its picture: "A" while it cools or heats by itself, a fan that always runs. */
export function useDeviceThermostatBadgeAdornment({ fanMode, size, status }: Badge) {
  const { adornmentSize } = useDeviceBadgeAdornments({ size })
  return {
    adornmentSize,
    shouldShowAdornmentAuto: status === 'autoCool' || status === 'autoHeat',
    shouldShowAdornmentFan: fanMode === 'on' && status !== undefined && showingFan.includes(status),
  }
}

const showingFan: DeviceStatus[] = ['autoIdle', 'autoCool', 'cool', 'autoHeat', 'heat', 'emergencyHeat']
