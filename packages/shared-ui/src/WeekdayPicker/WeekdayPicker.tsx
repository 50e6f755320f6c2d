import { useTheme } from '@habitra/tokens'
import { useId, type ComponentType } from 'react'
import { View, type StyleProp, type TextStyle } from 'react-native'
import { useDateLocale } from '../Calendar/useDateLocale'
import { DayBadge, type DayBadgeProps } from '../DayBadge'
import { FieldGroup } from '../field/FieldGroup'
import { getFieldAria, useFieldState, type FieldProps } from '../field/fieldState'
import { pressBySpace } from '../field/toggleKeys'
import { PressableOpacity } from '../PressableOpacity'

/** 0 is Sunday. */
const weekdays = [0, 1, 2, 3, 4, 5, 6] as const
export type Weekday = (typeof weekdays)[number]

export interface WeekdayPickerProps extends Omit<FieldProps, 'loading'> {
  /** In the order of choosing. */
  selected: readonly Weekday[]
  onChangeSelected: (selected: Weekday[]) => void
  label?: string
  disabledDays?: readonly Weekday[]
  /** Draws one day. */
  DayComponent?: ComponentType<DayBadgeProps>
  /** Of the label. */
  textStyle?: StyleProp<TextStyle>
}

/** Any number of days of the week. */
export function WeekdayPicker({
  selected,
  onChangeSelected,
  label,
  disabledDays = [],
  DayComponent = DayBadge,
  textStyle,
  ...field
}: WeekdayPickerProps) {
  const { colors } = useTheme()
  const { localize } = useDateLocale()
  const state = useFieldState(field)
  const isInvalid = state.status === 'invalid'
  return (
    <FieldGroup
      id={useId()}
      label={label}
      labelStyle={textStyle}
      labelState={{ error: isInvalid, disabled: field.disabled }}
      helperText={state.helperText}
      helperTextColor={isInvalid ? colors.inputHelperTextError : undefined}
    >
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          marginVertical: 4,
        }}
      >
        {weekdays.map((day) => {
          const isSelected = selected.includes(day)
          const isDisabled = field.disabled || disabledDays.includes(day)
          const toggle = () => {
            if (!isDisabled)
              onChangeSelected(isSelected ? selected.filter((other) => other !== day) : [...selected, day])
          }
          return (
            <PressableOpacity
              key={day}
              role="checkbox"
              aria-checked={isSelected}
              aria-label={localize.day(day, { width: 'wide' })}
              {...getFieldAria(state)}
              disabled={isDisabled}
              {...pressBySpace(toggle)}
              onPress={toggle}
              style={{ marginVertical: 4, borderRadius: 20 }}
            >
              <DayComponent
                label={localize.day(day, { width: 'abbreviated' })}
                selected={isSelected}
                error={isInvalid}
                disabled={isDisabled}
              />
            </PressableOpacity>
          )
        })}
        {/* Without them the days of a second row would stand at its ends, not below those of the first. */}
        {weekdays.map((day) => (
          <View key={`filler ${day}`} style={{ width: 40 }} />
        ))}
      </View>
    </FieldGroup>
  )
}
