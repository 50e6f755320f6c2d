import { useFieldBinding } from '@habitra/forms'
import { bindWeekdayPicker, type BoundWeekdayPickerProps, type Weekday } from '@habitra/native-ui'
import { WeekdaySelect } from '../WeekdaySelect'

/** The form keeps the days in the order of choosing. */
export const FormWeekdayPickerField = (props: BoundWeekdayPickerProps) => (
  <WeekdaySelect {...bindWeekdayPicker(props, useFieldBinding<Weekday[]>(props))} />
)
