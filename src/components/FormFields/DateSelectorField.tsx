import { useDatePickerField, type DatePickerFieldOptions } from '@habitra/native-ui'
import { DateDrawerField, type DateDrawerFieldProps } from './DateDrawerField'

export type DateSelectorFieldProps = DatePickerFieldOptions & Omit<DateDrawerFieldProps, 'picker'>

/** A date that is chosen in a drawer. */
export const DateSelectorField = (props: DateSelectorFieldProps) => (
  <DateDrawerField {...props} picker={useDatePickerField(props)} />
)
