/*
 * Ties a text that is not typed but chosen elsewhere to its form.
 */
import { bindStaticTextField, StaticTextField, type BoundStaticTextFieldProps } from '@habitra/shared-ui'
import { useFieldError, useFieldTouched, useSetFieldError, useSetFieldTouched } from '../form/accessors'
import { useFieldBinding } from './useFieldBinding'

export function FormStaticTextField<Value>(props: BoundStaticTextFieldProps<Value>) {
  const { name } = props
  const binding = useFieldBinding<Value>(props)
  // Besides the binding, bindStaticTextField gets the setters for value, error and touched flag; a
  // press handler can store a new value through them.
  const actions = {
    value: binding.value,
    setValue: binding.setValue,
    error: useFieldError(name),
    setError: useSetFieldError(name),
    touched: useFieldTouched(name),
    setTouched: useSetFieldTouched(name),
  }
  return <StaticTextField {...bindStaticTextField(props, binding, actions)} />
}
