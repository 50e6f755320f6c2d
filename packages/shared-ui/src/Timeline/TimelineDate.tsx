import { useTheme } from '@habitra/tokens'
import { format as formatDate } from 'date-fns/format'
import { isToday } from 'date-fns/isToday'
import { isValid } from 'date-fns/isValid'
import { isYesterday } from 'date-fns/isYesterday'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useDateLocale } from '../Calendar/useDateLocale'
import { Chip, type ChipProps } from '../Chip'
import { useOwnTexts } from '../kitTexts'

export interface TimelineDateProps extends Omit<ChipProps, 'children' | 'style'> {
  date: Date
  /** A pattern of date-fns in place of "Today" and the like. */
  format?: string
  style?: StyleProp<ViewStyle>
  chipStyle?: StyleProp<ViewStyle>
}

/** The day of the items below it; nothing for a date that is none. */
export function TimelineDate({ date, format, style, chipStyle, ...props }: TimelineDateProps) {
  const { spacing } = useTheme()
  const locale = useDateLocale()
  const { today, yesterday, day } = useOwnTexts(english, spanish)
  const write = (pattern: string) => formatDate(date, pattern, { locale })
  if (!isValid(date)) return null
  const getLabel = () => {
    if (format) return write(format)
    if (isToday(date)) return today
    return isYesterday(date) ? yesterday + write(day) : write(day)
  }
  return (
    <View style={[{ alignItems: 'center', paddingVertical: spacing.md }, style]}>
      <Chip color="primary" size="medium" variation="outlined" style={chipStyle} {...props}>
        {getLabel()}
      </Chip>
    </View>
  )
}

const english = { today: 'Today', yesterday: 'Yesterday, ', day: 'MMMM d yyyy' }
const spanish = { today: 'Hoy', yesterday: 'Ayer, ', day: "d 'de' MMMM 'de' yyyy" }
