import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { safeguardProgress } from '../CircularProgress/safeguardProgress'
import { useSpringTo } from '../CircularProgress/useSpringTo'
import { useOwnTexts } from '../kitTexts'

export interface LinearProgressBaseProps extends PropsWithChildren {
  /** Per cent. */
  progress: number
  /** Of the track, which otherwise takes what its row leaves free. */
  width?: number
  color?: string
  /** What progresses, and how far it is in words, for screen readers. */
  'aria-label'?: string
  'aria-valuetext'?: string
}

const bar = { height: 8, borderRadius: 4 }

/** A bar that fills from the left, with its content behind it. */
export function LinearProgressBase({ progress, width, color, children, ...aria }: LinearProgressBaseProps) {
  const { colors, spacing } = useTheme()
  const name = useOwnTexts<string>('Progress', 'Progreso')
  const percent = safeguardProgress(progress)
  const filled = useSpringTo(percent)
  const fill = useAnimatedStyle(() => ({ width: `${filled.get()}%` }))
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <View
        accessible
        role="progressbar"
        aria-label={name}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        {...aria}
        style={[bar, width === undefined ? { flex: 1 } : { width }, { backgroundColor: colors.backgroundMuted }]}
      >
        {percent > 0 && <Animated.View style={[bar, { backgroundColor: color ?? colors.primary }, fill]} />}
      </View>
      {children && <View style={{ marginLeft: spacing.xs }}>{children}</View>}
    </View>
  )
}
