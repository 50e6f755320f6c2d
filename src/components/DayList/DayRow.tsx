import { ListItemLabelValue, useTheme } from '@habitra/native-ui'
import { isValid, parseISO } from 'date-fns'
import { crashReporting } from '../../bridges/crashReporting'
import { useFormatDate } from '../../hooks/language'

interface DayTextsProps {
  item: { time: string; subject: string; description: string }
}

/** When it was, what it is about, and what happened. */
export function DayTexts({ item: { time, subject, description } }: DayTextsProps) {
  const { format } = useFormatDate()
  const date = parseISO(time)
  const label = isValid(date) ? format(date, 'h:mm a') : '-'
  return (
    <crashReporting.Masked style={{ flex: 1 }}>
      <ListItemLabelValue label={label} modifier={subject} value={description} numberOfLines={2} />
    </crashReporting.Masked>
  )
}

/** How the rows of the feeds lie on their page. */
export function useDayRowStyle() {
  const { colorByMode, rounding, spacing } = useTheme()
  return {
    marginHorizontal: spacing.md,
    borderRadius: rounding.xxl,
    backgroundColor: colorByMode('gray085', 'gray800'),
  }
}
