import type { SelectOption } from '@habitra/hooks'
import { useSetFieldTouched } from '../form/accessors'
import { getOptionValueDefault } from '../selects/options'
import { SelectField, type SelectFieldProps } from '../selects/SelectField'
import { useKnownOptions } from '../selects/useKnownOptions'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

interface FormSelectFieldProps<Option>
  extends FormFieldBinding, Omit<SelectFieldProps<Option>, 'name' | 'disabled' | 'value' | 'onChange' | 'onBlur'> {
  /** The options are still on their way. */
  isLoading?: boolean
}

/** The form keeps the value of the option that is chosen, and an empty text once the choice is taken back. */
export function FormSelectField<Option extends object = SelectOption>({
  isLoading,
  ...props
}: FormSelectFieldProps<Option>) {
  const { name, options, getOptionValue = getOptionValueDefault } = props
  const { value, setValue, error, disabled } = useFieldBinding(props)
  const setTouched = useSetFieldTouched(name)
  const { chosen, remember } = useKnownOptions(options, getOptionValue, [value])
  return (
    <SelectField
      {...props}
      loading={isLoading}
      disabled={disabled}
      error={error}
      value={chosen[0]}
      onChange={(option) => {
        remember(option ? [option] : [])
        setValue(option ? getOptionValue(option) : '')
      }}
      onBlur={() => setTouched(true)}
    />
  )
}
