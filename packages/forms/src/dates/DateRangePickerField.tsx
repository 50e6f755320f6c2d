/*
 * Joins a typed date range with a calendar in a popover. Both work on the same `value` and
 * `onChange`, so no copy of the range is kept here. Typed parts go from the input straight to the
 * caller, while the calendar gets the ends that are full dates. Its choice comes back through
 * `toDateObject`: a first day alone gives `[first, {}]` and no pair of dates, and a last day adds
 * the pair as the second argument. The calendar is mounted while the popover is visible, so each
 * opening starts from the current value.
 */
import { usePickerState } from '@habitra/hooks'
import { Calendar } from '@habitra/icons'
import { CalendarRange, Popover, PressableOpacity, touchReach, useTheme } from '@habitra/shared-ui'
import { useRef } from 'react'
import { View } from 'react-native'
import { PickerPanel } from '../fields/PickerPanel'
import { DateRangeInputField, type DateRangeInputFieldProps } from './DateRangeInputField'
import { fromDateObject, isFullDate, toDateObject } from './dateValues'
import { useDateTexts } from './strings'

/**
 * Both end adornments are left out because the calendar button takes that place.
 */
export interface DateRangePickerFieldProps extends Omit<DateRangeInputFieldProps, 'EndAdornment' | 'endAdornment'> {
  /** Of the button, for screen readers. */
  endAdornmentLabel?: string
}

/** A first and a last day that are typed, or chosen in a calendar. */
export function DateRangePickerField({ endAdornmentLabel, ...field }: DateRangePickerFieldProps) {
  // Read here without being taken out of `field`, which still has to bring them to the input.
  const { value, onChange, label, disabled } = field
  const { colors } = useTheme()
  const texts = useDateTexts()
  const { visible, onOpen, onClose } = usePickerState(disabled)
  // Wraps the whole field, so the popover is placed by the field and not by the small button.
  const anchor = useRef<View>(null)

  // A day that was typed alone, be it the last, becomes a range with the next one.
  const [start, end] = (value ?? []).flatMap((date) => (isFullDate(date) ? fromDateObject(date) : []))
  return (
    <>
      <View ref={anchor}>
        <DateRangeInputField
          {...field}
          endAdornment={
            <PressableOpacity
              role="button"
              aria-label={endAdornmentLabel ?? texts.openCalendar}
              disabled={disabled}
              onPress={onOpen}
              style={touchReach(10, 4)}
            >
              <Calendar size={24} color={disabled ? colors.inputAdornmentDisabled : colors.iconTier4} />
            </PressableOpacity>
          }
        />
      </View>
      <Popover
        visible={visible}
        onClose={onClose}
        aria-label={label || texts.calendar}
        targetRef={anchor}
        placement="bottom-end"
      >
        {visible && (
          <PickerPanel width={400}>
            <CalendarRange
              name="DateRangePickerField-calendar"
              selectedDateStart={start}
              selectedDateEnd={end}
              onChangeDate={(first, last) =>
                onChange([toDateObject(first), last ? toDateObject(last) : {}], last && [first, last])
              }
            />
          </PickerPanel>
        )}
      </Popover>
    </>
  )
}
