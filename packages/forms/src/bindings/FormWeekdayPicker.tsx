/*
 * Ties the weekday picker to a list of weekdays in the form; bindWeekdayPicker merges properties
 * and binding.
 */
import { bindWeekdayPicker, WeekdayPicker, type BoundWeekdayPickerProps, type Weekday } from '@habitra/shared-ui'
import { useFieldBinding } from './useFieldBinding'

export const FormWeekdayPicker = (props: BoundWeekdayPickerProps) => (
  <WeekdayPicker {...bindWeekdayPicker(props, useFieldBinding<Weekday[]>(props))} />
)
