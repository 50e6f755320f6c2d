/*
 * Ties the color picker to a form field that holds a string. Closing the picker marks the field as
 * touched, unless the caller passes an `onClose` of its own.
 */
import { ColorPickerField, type ColorPickerFieldProps } from '../fields/ColorPickerField'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

export function FormColorPickerField(props: FormFieldBinding & Omit<ColorPickerFieldProps, 'value' | 'onChange'>) {
  const { value, setValue, touch, error, disabled } = useFieldBinding<string>(props)
  return (
    <ColorPickerField error={error} onClose={touch} {...props} disabled={disabled} value={value} onChange={setValue} />
  )
}
