import type { CheckboxProps, CheckedState } from '@habitra/shared-ui'
import { Checkbox } from '../fields/labelledControls'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

type FormCheckboxProps = FormFieldBinding & Omit<CheckboxProps, 'checked' | 'onChangeChecked'>

export function FormCheckbox({ checkboxProps, ...props }: FormCheckboxProps) {
  const { value = false, setValue, touch, error, disabled } = useFieldBinding<CheckedState>(props)
  return (
    <Checkbox
      error={error}
      {...props}
      disabled={disabled}
      checked={value}
      onChangeChecked={setValue}
      checkboxProps={{ onBlur: touch, ...checkboxProps }}
    />
  )
}
