import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'

const PIECES = 50
/** Milliseconds: the pieces fly apart, and then fall. */
const EXPLOSION = 1000
const DURATION = 4 * EXPLOSION

const colors = ['#e67e22', '#2ecc71', '#3498db', '#e84393', '#f1c40f', '#9b59b6']

interface Piece {
  color: string
  size: number
  /** How far it flies, as a share of the window. */
  x: number
  y: number
  turns: number
}

const createPieces = (): Piece[] =>
  Array.from({ length: PIECES }, (_, index) => ({
    color: colors[index % colors.length] ?? '',
    size: 6 + 8 * Math.random(),
    x: Math.random(),
    y: 0.6 * Math.random() - 0.1,
    turns: 4 * Math.random() - 2,
  }))

/** One burst from each upper corner, over the whole app. */
export default function Confetti({ onEnd }: { onEnd: () => void }) {
  const { width } = useWindowDimensions()
  const time = useSharedValue(0)
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    time.set(withTiming(1, { duration: DURATION, easing: Easing.linear }))
    const timer = setTimeout(() => end(), DURATION)
    return () => clearTimeout(timer)
  }, [time])
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { overflow: 'hidden', pointerEvents: 'none' }]}>
      <Burst time={time} from={0} to={width} />
      <Burst time={time} from={width} to={0} />
    </View>
  )
}

interface BurstProps {
  /** From 0 to 1. */
  time: SharedValue<number>
  from: number
  to: number
}

function Burst({ time, from, to }: BurstProps) {
  const [pieces] = useState(createPieces)
  return pieces.map((piece, index) => <FlyingPiece key={index} {...piece} time={time} from={from} to={to} />)
}

function FlyingPiece({ color, size, x, y, turns, time, from, to }: Piece & BurstProps) {
  const { height } = useWindowDimensions()
  const flight = useAnimatedStyle(() => {
    const now = time.get()
    const flown = 1 - (1 - Math.min((now * DURATION) / EXPLOSION, 1)) ** 3
    return {
      opacity: 1 - now,
      transform: [
        { translateX: from + (to - from) * x * flown },
        { translateY: height * (y * flown + now * now) },
        { rotate: `${360 * turns * now}deg` },
      ],
    }
  })
  return (
    <Animated.View style={[{ position: 'absolute', width: size, height: size / 2, backgroundColor: color }, flight]} />
  )
}
