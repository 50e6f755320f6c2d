import { ActivityIndicator } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { afterInteractions } from '@habitra/utils'
import { useEffect, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import type { DeviceStatus } from '../../utils/status'
import { DeviceBadgeBatteryLevel } from '../pictures/battery'
import type { BadgePicture } from '../pictures/createPicture'
import { DeviceBadgeContainerFill, useDeviceBadgeContainerColors } from './DeviceBadgeContainerFill'
import { useDeviceBadgeAdornments, useDeviceBadgeSize } from './sizes'

export type DeviceBadgeProps = {
  /** "loading" shows the spinner, nothing an empty badge. */
  status?: DeviceStatus
  size: number
  /** Per cent, for devices that run on batteries. */
  batteryLevel?: number
  /** The picture takes the whole badge and brings its own disc. */
  fillContainer?: boolean
}

type Props = DeviceBadgeProps & { picture?: BadgePicture; children?: ReactNode }

/**
 * Moves between a spinner and the picture of a status, with its children over it; from picture to picture it changes at
 * once.
 */
export function DeviceBadgeContainer({ status, picture, size, batteryLevel, fillContainer, children }: Props) {
  const { hasSpinner, motion } = useBadgeMotion(status)

  // The picture that leaves stays the last one, though "loading" has none.
  const [shownPicture, setShownPicture] = useState(() => picture)
  if (status !== 'loading' && shownPicture !== picture) setShownPicture(() => picture)

  return (
    <BadgeParts
      motion={motion}
      hasSpinner={hasSpinner}
      picture={shownPicture}
      size={size}
      batteryLevel={batteryLevel}
      fillContainer={fillContainer}
    >
      {children}
    </BadgeParts>
  )
}

type PartsProps = Omit<Props, 'status'> & { motion: BadgeMotion; hasSpinner: boolean }

/** Without the status, so that a tap on the card doesn't draw them anew. */
function BadgeParts({
  motion,
  hasSpinner,
  picture: Picture,
  size,
  batteryLevel,
  fillContainer = false,
  children,
}: PartsProps) {
  const { colors } = useTheme()
  const { backgroundColor } = useDeviceBadgeContainerColors()
  const { adornmentSize } = useDeviceBadgeAdornments({ size })
  const pictureSize = useDeviceBadgeSize({ size, fillContainer })
  const { adornment } = motion
  const loaderStyle = useGrowth(motion.loader)
  const spinnerStyle = useGrowth(motion.spinner)
  const contentStyle = useGrowth(motion.content)
  const adornmentStyle = useAnimatedStyle(() => ({
    opacity: adornment.get(),
    transform: [{ translateY: 4 * (1 - adornment.get()) }],
  }))

  const box = { width: size, height: size }
  const loader = { width: size / 2, height: size / 2, borderRadius: size / 4, backgroundColor }
  return (
    <View style={[styles.centered, box]}>
      <Animated.View style={[styles.centered, loader, loaderStyle]}>
        <Animated.View style={spinnerStyle}>
          {hasSpinner && <ActivityIndicator size={size > 120 ? 40 : 20} color={colors.deviceBadgeVectorStroke} />}
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.content, box, contentStyle]}>
        <DeviceBadgeContainerFill size={size} fillContainer={fillContainer}>
          {Picture && <Picture size={pictureSize} />}
          {children}
        </DeviceBadgeContainerFill>
        {batteryLevel ? (
          <Animated.View style={[styles.adornment, adornmentStyle]}>
            <DeviceBadgeBatteryLevel size={adornmentSize} batteryLevel={batteryLevel} />
          </Animated.View>
        ) : null}
      </Animated.View>
    </View>
  )
}

type BadgeMotion = ReturnType<typeof useBadgeMotion>['motion']

/**
 * Each value runs from 0, away, to 1, in place. Every change sends all of them to where they end, with delays for the
 * order, so that a change in the middle of another still ends right.
 */
function useBadgeMotion(status?: DeviceStatus) {
  const loader = useSharedValue(0)
  const spinner = useSharedValue(0)
  const content = useSharedValue(0)
  const adornment = useSharedValue(0)
  const next = status && (status === 'loading' ? 'loader' : 'content')
  const [shown, setShown] = useState(next)
  // Without a status everything stays as it is.
  if (next && next !== shown) setShown(next)
  const [hasSpinner, setHasSpinner] = useState(shown === 'loader')

  useEffect(() => {
    const move = () => {
      if (shown === 'loader') {
        setHasSpinner(true)
        adornment.set(withSpring(0, spring))
        content.set(withDelay(springTime, withTiming(0, elastic(400, 1))))
        loader.set(withDelay(100, withTiming(1, elastic(400, 1))))
        spinner.set(withDelay(100, withTiming(1, fade)))
      } else if (shown === 'content') {
        spinner.set(withTiming(0, fade))
        loader.set(withDelay(fade.duration, withTiming(0, elastic(500, 1.5))))
        content.set(withDelay(fade.duration, withTiming(1, elastic(400, 1))))
        adornment.set(withDelay(fade.duration + 400, withSpring(1, spring)))
      }
    }
    // Begun at once, the motions would hold up the frame that answers a tap.
    const cancelMove = afterInteractions(move)
    // Out of sight the spinner would turn on, at the battery's cost.
    const rest = shown === 'loader' ? undefined : setTimeout(() => setHasSpinner(false), fade.duration + 100)
    return () => {
      cancelMove()
      clearTimeout(rest)
    }
  }, [shown, loader, spinner, content, adornment])

  return { hasSpinner, motion: { loader, spinner, content, adornment } }
}

const useGrowth = (value: SharedValue<number>) =>
  useAnimatedStyle(() => ({ opacity: value.get(), transform: [{ scale: value.get() }] }))

const fade = { duration: 350, easing: Easing.inOut(Easing.ease) }
const elastic = (duration: number, bounciness: number) => ({ duration, easing: Easing.elastic(bounciness) })
const spring = { stiffness: 230, damping: 22, mass: 1, overshootClamping: true }
/** Milliseconds in which the spring arrives. */
const springTime = 230

const styles = StyleSheet.create({
  centered: { alignItems: 'center', justifyContent: 'center' },
  content: { position: 'absolute', top: 0, left: 0 },
  adornment: { position: 'absolute', right: 0, bottom: 0 },
})
