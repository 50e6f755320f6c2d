import { WeekdayPicker, type Weekday, type WeekdayPickerProps } from '@habitra/shared-ui'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

type FormWeekdayPickerProps = FormFieldBinding &
  Pick<WeekdayPickerProps, 'label' | 'required' | 'requiredText' | 'disabledDays'>

export function FormWeekdayPicker({ name, disabled: isDisabled, ...props }: FormWeekdayPickerProps) {
  const { value = [], setValue, error, disabled } = useFieldBinding<Weekday[]>({ name, disabled: isDisabled })
  return <WeekdayPicker {...props} error={error} disabled={disabled} selected={value} onChangeSelected={setValue} />
}
