/*
 * Shows a formik value as static text and gives its press handler the actions to change, touch or
 * fault the field.
 */
import { useField } from 'formik'
import { bindStaticTextField, type BoundStaticTextFieldProps } from '../binding'
import { StaticTextField } from '../StaticTextField'
import { useFormikFieldBinding } from './useFormikFieldBinding'

export function FormikStaticTextField<Value>(props: BoundStaticTextFieldProps<Value>) {
  const binding = useFormikFieldBinding<Value>(props)
  const [{ value }, { error, touched }, { setError, setTouched }] = useField<Value | undefined>(props.name)
  const actions = {
    value,
    setValue: binding.setValue,
    error,
    setError,
    touched,
    // Touching goes through the binding, whose check waits for a value set in the same press.
    // Untouching only clears the mark and checks nothing.
    setTouched: (isTouched = true) => (isTouched ? binding.touch() : void setTouched(false, false)),
  }
  return <StaticTextField {...bindStaticTextField(props, binding, actions)} />
}
