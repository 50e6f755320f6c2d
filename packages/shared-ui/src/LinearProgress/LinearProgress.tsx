import { CheckCircleSolid, ExclamationCircleSolid, WarningSolid, type IconComponent } from '@habitra/icons'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { safeguardProgress } from '../CircularProgress/safeguardProgress'
import { useHandOver } from '../CircularProgress/useHandOver'
import { Typography } from '../Typography'
import { LinearProgressBase, type LinearProgressBaseProps } from './LinearProgressBase'

export interface LinearProgressProps extends Omit<LinearProgressBaseProps, 'color' | 'children'> {
  color?: ThemeColor
  /** Gets the progress between 0 and 100; without it the label is the percentage. */
  transformLabel?: (progress: number) => string
  /** In place of the icon that goes with the colour. */
  completedIcon?: IconComponent
}

export const iconPropsMap = {
  default: { size: 20 },
  custom: { size: 20 },
  warning: { size: 20 },
  error: { size: 20 },
}

/** A bar with its percentage, and an icon in its place once all is done. */
export function LinearProgress({
  progress,
  color = 'primary',
  transformLabel = toPercentage,
  completedIcon,
  ...props
}: LinearProgressProps) {
  const { colors } = useTheme()
  const percent = safeguardProgress(progress)
  const label = transformLabel(percent)
  const [Icon, kind] = getCompletionIcon(color, completedIcon)
  const { iconStyle, labelStyle } = useHandOver(percent === 100, true)
  return (
    <LinearProgressBase progress={percent} color={colors[color]} aria-valuetext={label || undefined} {...props}>
      <View aria-hidden style={styles.label}>
        <Animated.View style={labelStyle}>
          <Typography variation="regular.caption.medium" numberOfLines={1}>
            {label}
          </Typography>
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, { justifyContent: 'center' }, iconStyle]}>
          <Icon {...iconPropsMap[kind]} color={colors[color]} />
        </Animated.View>
      </View>
    </LinearProgressBase>
  )
}

const toPercentage = (progress: number) => `${progress}%`

function getCompletionIcon(color: ThemeColor, custom?: IconComponent): [IconComponent, keyof typeof iconPropsMap] {
  if (custom) return [custom, 'custom']
  if (color === 'warningPrimary') return [WarningSolid, 'warning']
  return color === 'errorPrimary' ? [ExclamationCircleSolid, 'error'] : [CheckCircleSolid, 'default']
}

const styles = StyleSheet.create({
  // As wide as the widest percentage: the track keeps its length while the number grows.
  label: { minWidth: 28, minHeight: 24, justifyContent: 'center' },
})
