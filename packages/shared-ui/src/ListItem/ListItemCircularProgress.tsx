import { CheckCircleSolid } from '@habitra/icons'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { CircularProgressBase, type CircularProgressBaseProps } from '../CircularProgress'
import { ProgressLabel, type LabelVariation } from '../CircularProgress/ProgressLabel'
import { safeguardProgress } from '../CircularProgress/safeguardProgress'

interface ListItemCircularProgressProps extends Partial<Omit<CircularProgressBaseProps, 'color' | 'progress'>> {
  progress: number
  /** Until all is done. */
  color?: ThemeColor
  labelVariation?: LabelVariation
}

/** A ring as high as a row's icons. */
export function ListItemCircularProgress({
  progress,
  color = 'primary',
  labelVariation = 'percentage',
  ...props
}: ListItemCircularProgressProps) {
  const { colors } = useTheme()
  const percent = safeguardProgress(progress)
  return (
    <CircularProgressBase
      size={40}
      progress={percent}
      color={colors[percent === 100 ? 'successPrimary' : color]}
      {...props}
    >
      <ProgressLabel
        progress={percent}
        labelVariation={labelVariation}
        icon={<CheckCircleSolid size={16} color={colors.successPrimary} />}
        variation="regular.caption.medium"
      />
    </CircularProgressBase>
  )
}
