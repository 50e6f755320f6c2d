import type { RadioGroupProps } from '@habitra/shared-ui'
import { RadioGroup } from '../fields/labelledControls'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

type FormRadioGroupProps<Value> = FormFieldBinding & Omit<RadioGroupProps<Value>, 'value' | 'onChange'>

export function FormRadioGroup<Value>({ radioProps, ...props }: FormRadioGroupProps<Value>) {
  const { value, setValue, touch, error, disabled } = useFieldBinding<Value>(props)
  return (
    <RadioGroup
      error={error}
      {...props}
      disabled={disabled}
      value={value}
      onChange={setValue}
      radioProps={{ onBlur: touch, ...radioProps }}
    />
  )
}
