/*
 * Ties a multi-select to a list of values in the form. The field itself works with whole options,
 * so useKnownOptions turns the stored values into options on the way in, and getOptionValue turns
 * options into values on the way out.
 */
import type { SelectOption } from '@habitra/hooks'
import { useSetFieldTouched } from '../form/accessors'
import { MultiSelectField, type MultiSelectFieldProps } from '../selects/MultiSelectField'
import { getOptionValueDefault } from '../selects/options'
import { useKnownOptions } from '../selects/useKnownOptions'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

interface FormMultiSelectFieldProps<Option>
  extends FormFieldBinding, Omit<MultiSelectFieldProps<Option>, 'name' | 'disabled' | 'value' | 'onChange'> {
  /** The options are still on their way. */
  isLoading?: boolean
}

/** The form keeps the values of the options that are chosen. */
export function FormMultiSelectField<Option extends object = SelectOption>({
  isLoading,
  onBlur,
  ...props
}: FormMultiSelectFieldProps<Option>) {
  const { name, options, getOptionValue = getOptionValueDefault } = props
  const { value, setValue, error, disabled } = useFieldBinding<unknown[]>(props)
  const setTouched = useSetFieldTouched(name)
  // A value of null or undefined counts as an empty list, so nothing is chosen.
  const { chosen, remember } = useKnownOptions(options, getOptionValue, value ?? [])
  return (
    <MultiSelectField
      {...props}
      loading={isLoading}
      disabled={disabled}
      error={error}
      value={chosen}
      onChange={(next) => {
        // The form gets bare values, so the options themselves are handed to useKnownOptions as
        // well.
        remember(next)
        setValue(next.map(getOptionValue))
      }}
      onBlur={(event) => {
        // The caller's handler runs first, then the field counts as touched.
        onBlur?.(event)
        setTouched(true)
      }}
    />
  )
}
