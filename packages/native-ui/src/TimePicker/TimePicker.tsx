import {
  AnalogClock,
  ButtonGroup,
  HStack,
  plainText,
  PressableOpacity,
  Typography,
  useOwnTexts,
  useTheme,
  VStack,
  type ButtonGroupProps,
  type ClockChange,
} from '@habitra/shared-ui'
import { hexToRgba, militaryToStandard, padNumber, standardToMilitary, type StandardTime } from '@habitra/utils'
import { useState, type ComponentType } from 'react'
import { View } from 'react-native'
import { english, spanish } from './strings'
import { getTimeObject } from './times'

type Half = StandardTime['period']

export interface TimePickerProps {
  /** As "HH:MM:SS". */
  value: string
  /** At every change; the seconds are "00". */
  onChange: (time: string) => void
  is24Hour?: boolean
  /** How the full hour is written on the dial of minutes. */
  zeroMinutes?: string
  /** Draws the choice between "AM" and "PM". */
  HalfOfDay?: ComponentType<Pick<ButtonGroupProps<Half>, 'options' | 'value' | 'onChangeValue' | 'label'>>
}

const halves: ButtonGroupProps<Half>['options'] = [
  { label: 'am', value: 'AM' },
  { label: 'pm', value: 'PM' },
]

/** A clock to turn, with the time above it in figures. */
export function TimePicker({
  value,
  onChange,
  is24Hour = false,
  zeroMinutes,
  HalfOfDay = ButtonGroup,
}: TimePickerProps) {
  const texts = useOwnTexts(english, spanish)
  const [focused, setFocused] = useState<'hours' | 'minutes'>('hours')
  const [hours, minutes] = getTimeObject(value)
  const { hour, period } = militaryToStandard(hours)
  const shownHour = padNumber(is24Hour ? hours : hour)

  const report = (newHours: number, newMinutes: number) =>
    onChange(`${padNumber(newHours)}:${padNumber(newMinutes)}:00`)
  const turn = (change: ClockChange) => {
    if (change.focused) setFocused(change.focused)
    report(change.hours, change.minutes)
  }
  return (
    <VStack align="center" spacing={16}>
      <HStack align="center" spacing={8}>
        <Figure label={texts.hours(shownHour)} isFocused={focused === 'hours'} onPress={() => setFocused('hours')}>
          {shownHour}
        </Figure>
        <Reading>:</Reading>
        <Figure
          label={texts.minutes(minutes ? String(minutes) : texts.fullHour)}
          isFocused={focused === 'minutes'}
          onPress={() => setFocused('minutes')}
        >
          {padNumber(minutes)}
        </Figure>
        {!is24Hour && <Reading>{period}</Reading>}
      </HStack>
      <AnalogClock {...{ hours, minutes, is24Hour, focused }} onChange={turn} zeroMinutes={zeroMinutes} />
      <View style={{ width: 164 }}>
        <HalfOfDay
          label={texts.halfOfDay}
          options={halves}
          value={period}
          onChangeValue={(half) => report(standardToMilitary(hours, half), minutes)}
        />
      </View>
    </VStack>
  )
}

const Reading = ({ children }: { children: string }) => (
  <Typography {...plainText} variation="semibold.title.two" color="textTitle">
    {children}
  </Typography>
)

interface FigureProps {
  label: string
  isFocused: boolean
  onPress: () => void
  children: string
}

/** A press has the clock set this part of the time. */
function Figure({ label, isFocused, onPress, children }: FigureProps) {
  const { colors, rounding, spacing } = useTheme()
  const backgroundColor = isFocused ? hexToRgba(colors.primary, 0.4) : undefined
  return (
    <PressableOpacity
      role="button"
      aria-label={label}
      onPress={onPress}
      style={{ padding: spacing.sm, borderRadius: rounding.md, backgroundColor }}
    >
      <Reading>{children}</Reading>
    </PressableOpacity>
  )
}
