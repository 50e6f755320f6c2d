import type { CalendarSelection } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { handleCalendarDatePress, isDayInvalid, type DayBounds } from '@habitra/utils'
import { format } from 'date-fns/format'
import { isSameDay } from 'date-fns/isSameDay'
import { isSameMonth } from 'date-fns/isSameMonth'
import { Platform, View, type StyleProp, type ViewStyle } from 'react-native'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'
import { useDateLocale } from './useDateLocale'

export interface CalendarCellProps extends CalendarSelection, DayBounds {
  date: Date
  /** Any day of the month on show. */
  month: Date
  /** The day with a ring. */
  focusedDate?: Date
  onChangeDate: (first: Date, second?: Date) => void
  /** Whether the Tab key reaches the day in the browser. */
  isTabStop?: boolean
  style?: StyleProp<ViewStyle>
}

const SIZE = 40

/** In the browser a cell can say that it is selected, which a button can't. */
const cellRole = Platform.select<object>({ web: { role: 'gridcell' }, default: { role: 'button' } })

/** A day that can be pressed. */
export function CalendarCell({
  date,
  month,
  selectedDate,
  selectedDateStart: start,
  selectedDateEnd: end,
  focusedDate,
  onChangeDate,
  isTabStop = true,
  style,
  ...bounds
}: CalendarCellProps) {
  const { colors, colorByMode } = useTheme()
  const locale = useDateLocale()
  const isThisDay = (other?: Date) => other !== undefined && isSameDay(other, date)
  const [isDisabled] = isDayInvalid(date, bounds)
  const isEnd = isThisDay(start) || isThisDay(end)
  const isSelected = isThisDay(selectedDate) || isEnd
  const isMarked = isThisDay(focusedDate)
  const isInRange = !!start && !!end && date > start && date < end && !isSelected
  const hasBand = isEnd && !!start && !!end && !isSameDay(start, end)

  const press = () => {
    const selection = handleCalendarDatePress({ date, selectedDateStart: start, selectedDateEnd: end, isDisabled })
    if (selection) onChangeDate(...selection)
  }

  const getTextColor = () => {
    if (isSelected) return 'textTitleInverse'
    // The strip is a little darker than the page.
    if (!isSameMonth(date, month)) return isInRange ? 'textSubtitle' : 'textLabel'
    return isDisabled ? 'textDisabled' : 'textTitle'
  }

  const markedFill = colorByMode('gray600', 'gray300')
  const ring = isEnd
    ? { borderWidth: 2, borderColor: colors.backgroundRaised }
    : isMarked && { borderWidth: 1, borderColor: colors.primary }

  return (
    <PressableOpacity
      {...cellRole}
      aria-label={format(date, 'PPPP', { locale })}
      aria-selected={isSelected}
      tabIndex={Platform.OS === 'web' ? (isTabStop ? 0 : -1) : undefined}
      disabled={isDisabled}
      onPress={press}
      style={[
        { flex: 1, alignItems: 'center', borderRadius: isInRange ? 0 : SIZE },
        isInRange && { backgroundColor: colors.backgroundMuted },
        style,
      ]}
    >
      {hasBand && <SemiFillCell side={isThisDay(start) ? 'right' : 'left'} />}
      <View
        style={[
          { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
          (isSelected || isMarked) && { borderRadius: SIZE },
          isSelected && { backgroundColor: isMarked ? markedFill : colors.primary },
          ring,
        ]}
      >
        <Typography color={getTextColor()} weight="semibold">
          {format(date, 'd')}
        </Typography>
      </View>
    </PressableOpacity>
  )
}

/** Joins the circle of a range's first or last day to the strip between them. */
export function SemiFillCell({ side }: { side: 'left' | 'right' }) {
  const { colorByMode } = useTheme()
  const backgroundColor = colorByMode('gray100', 'gray700')
  return <View style={{ position: 'absolute', top: 0, [side]: 0, width: '50%', height: SIZE, backgroundColor }} />
}
