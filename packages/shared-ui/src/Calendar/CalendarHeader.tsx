import { ChevronLeft, ChevronRight, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useImperativeHandle, useRef, type Ref } from 'react'
import { View, type TextStyle } from 'react-native'
import { useOwnTexts } from '../kitTexts'
import { PressableOpacity, touchReach } from '../PressableOpacity'
import { plainText } from '../Text'
import { Typography } from '../Typography'

export interface CalendarHandle {
  focus: () => void
}

export interface CalendarHeaderProps {
  ref?: Ref<CalendarHandle>
  /** The test id of the header. */
  calendarLabelID?: string
  monthName: string
  yearName: string
  prevMonth: () => void
  nextMonth: () => void
  prevYear: () => void
  nextYear: () => void
}

const english = {
  previousMonth: 'Previous Month',
  nextMonth: 'Next Month',
  previousYear: 'Previous Year',
  nextYear: 'Next Year',
}

const spanish: typeof english = {
  previousMonth: 'Mes Anterior',
  nextMonth: 'Mes Siguiente',
  previousYear: 'Año Anterior',
  nextYear: 'Año Siguiente',
}

export function CalendarHeader({
  ref,
  calendarLabelID = 'calendar-header',
  monthName,
  yearName,
  prevMonth,
  nextMonth,
  prevYear,
  nextYear,
}: CalendarHeaderProps) {
  const { spacing } = useTheme()
  const texts = useOwnTexts(english, spanish)
  const first = useRef<View>(null)
  useImperativeHandle(ref, () => ({ focus: () => first.current?.focus() }))
  const row = { flexDirection: 'row', alignItems: 'center' } as const
  return (
    <View testID={calendarLabelID} style={{ flexDirection: 'row', width: '100%' }}>
      {/* A year always shows whole, also in large letters; the month's name has the rest. */}
      <View style={[row, { flex: 1, marginRight: spacing.md }]}>
        <Stepper ref={first} icon={ChevronLeft} label={texts.previousMonth} onPress={prevMonth} />
        <Name style={{ flex: 1 }}>{monthName}</Name>
        <Stepper icon={ChevronRight} label={texts.nextMonth} onPress={nextMonth} />
      </View>
      <View style={row}>
        <Stepper icon={ChevronLeft} label={texts.previousYear} onPress={prevYear} />
        <Name style={{ paddingHorizontal: spacing.xs }}>{yearName}</Name>
        <Stepper icon={ChevronRight} label={texts.nextYear} onPress={nextYear} />
      </View>
    </View>
  )
}

/** A screen reader says what a press has changed. */
const Name = ({ children, style }: { children: string; style: TextStyle }) => (
  <Typography
    {...plainText}
    aria-live="polite"
    variation="semibold.title.four"
    color="textTitle"
    numberOfLines={1}
    style={[{ textAlign: 'center', textTransform: 'capitalize' }, style]}
  >
    {children}
  </Typography>
)

interface StepperProps {
  ref?: Ref<View>
  icon: IconComponent
  label: string
  onPress: () => void
}

function Stepper({ ref, icon: Icon, label, onPress }: StepperProps) {
  const { colors } = useTheme()
  return (
    <PressableOpacity ref={ref} role="button" aria-label={label} onPress={onPress} style={touchReach(8)}>
      <Icon size={24} color={colors.iconTier1} />
    </PressableOpacity>
  )
}
