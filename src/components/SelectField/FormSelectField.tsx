import { useFieldBinding, type FormFieldBinding } from '@habitra/forms'
import { SelectField, type SelectFieldProps } from './SelectField'

type FormSelectFieldProps<Value> = FormFieldBinding &
  Omit<SelectFieldProps<Value>, 'value' | 'onChange' | 'onPress' | 'error'>

export function FormSelectField<Value>({ name, disabled: isDisabled, ...props }: FormSelectFieldProps<Value>) {
  const { value, setValue, error, disabled, touch } = useFieldBinding<Value>({ name, disabled: isDisabled })
  return <SelectField {...props} value={value} onChange={setValue} onPress={touch} error={error} disabled={disabled} />
}
