import { CheckCircleSolid, ExclamationCircleSolid, WarningSolid } from '@habitra/icons'
import { useTheme, type TextVariation, type ThemeColor } from '@habitra/tokens'
import { CircularProgressBase, type CircularProgressBaseProps } from './CircularProgressBase'
import { ProgressLabel, type LabelVariation } from './ProgressLabel'
import { safeguardProgress } from './safeguardProgress'

export interface CircularProgressProps extends Omit<CircularProgressBaseProps, 'size' | 'color' | 'children'> {
  /** A name or a diameter. */
  size: keyof typeof sizes | number
  color?: ThemeColor
  labelVariation?: LabelVariation
  /** The label stays at 100, too. */
  hideIconOnComplete?: boolean
}

const sizes = {
  xsmall: { diameter: 36, variation: 'semibold.caps.small' },
  small: { diameter: 64, variation: 'semibold.body.medium' },
  medium: { diameter: 84, variation: 'semibold.title.three' },
  large: { diameter: 120, variation: 'semibold.title.one' },
} satisfies Record<string, { diameter: number; variation: TextVariation }>

/** A ring with its percentage, and an icon in its place once all is done. */
export function CircularProgress({
  progress,
  size,
  color = 'primary',
  labelVariation = 'percentage',
  hideIconOnComplete = false,
  ...props
}: CircularProgressProps) {
  const { colors } = useTheme()
  const diameter = typeof size === 'number' ? size : sizes[size].diameter
  return (
    <CircularProgressBase progress={progress} size={diameter} color={colors[color]} {...props}>
      <ProgressLabel
        progress={safeguardProgress(progress)}
        labelVariation={labelVariation}
        icon={!hideIconOnComplete && <CompletionIcon size={Math.round(0.53 * diameter)} color={color} />}
        {...(typeof size === 'number' ? { style: getTextSize(size) } : { variation: sizes[size].variation })}
      />
    </CircularProgressBase>
  )
}

function CompletionIcon({ size, color }: { size: number; color: ThemeColor }) {
  const { colors } = useTheme()
  const icon = { size, color: colors[color] }
  if (color.includes('warning')) return <WarningSolid {...icon} />
  return color.includes('error') ? <ExclamationCircleSolid {...icon} /> : <CheckCircleSolid {...icon} />
}

function getTextSize(diameter: number) {
  const fontSize = Math.max(Math.round(0.25 * diameter), 10)
  return { fontSize, lineHeight: fontSize + 8 }
}
