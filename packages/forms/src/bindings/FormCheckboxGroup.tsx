import type { CheckboxGroupProps } from '@habitra/shared-ui'
import { CheckboxGroup } from '../fields/labelledControls'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

type FormCheckboxGroupProps<Value> = FormFieldBinding & Omit<CheckboxGroupProps<Value>, 'value' | 'onChange'>

/** The form keeps the list of what is checked. */
export function FormCheckboxGroup<Value>({ checkboxProps, ...props }: FormCheckboxGroupProps<Value>) {
  const { value = [], setValue, touch, error, disabled } = useFieldBinding<Value[]>(props)
  return (
    <CheckboxGroup
      error={error}
      {...props}
      disabled={disabled}
      value={value}
      onChange={setValue}
      checkboxProps={{ ...checkboxProps, checkboxProps: { onBlur: touch, ...checkboxProps?.checkboxProps } }}
    />
  )
}
