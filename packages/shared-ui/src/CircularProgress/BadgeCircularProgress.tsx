import { CheckCircleSolid } from '@habitra/icons'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { CircularProgressBase, type CircularProgressBaseProps } from './CircularProgressBase'
import { ProgressLabel, type LabelVariation } from './ProgressLabel'
import { safeguardProgress } from './safeguardProgress'

interface BadgeCircularProgressProps extends Partial<Omit<CircularProgressBaseProps, 'color' | 'progress'>> {
  progress: number
  color?: ThemeColor
  labelVariation?: LabelVariation
}

/** The ring in the place of a badge. */
export function BadgeCircularProgress({
  progress,
  color,
  labelVariation = 'number',
  ...props
}: BadgeCircularProgressProps) {
  const { colors, colorByMode } = useTheme()
  return (
    <CircularProgressBase
      size={40}
      progress={progress}
      color={color && colors[color]}
      circleColor={colorByMode('gray100', 'white')}
      {...props}
    >
      <ProgressLabel
        progress={safeguardProgress(progress)}
        labelVariation={labelVariation}
        icon={<CheckCircleSolid size={16} color={colors[color ?? 'successPrimary']} />}
        variation="semibold.body.medium"
        // The blank after a bare number would push it aside.
        style={{ marginLeft: 3, textAlign: 'center' }}
      />
    </CircularProgressBase>
  )
}
