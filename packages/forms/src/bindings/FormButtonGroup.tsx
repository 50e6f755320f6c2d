import type { ButtonGroupProps } from '@habitra/shared-ui'
import { ButtonGroup } from '../fields/ButtonGroup'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

/** Shows no error: a schema that asks for a choice needs a text beside the group. */
export function FormButtonGroup<Value>(
  props: FormFieldBinding & Omit<ButtonGroupProps<Value>, 'value' | 'onChangeValue'>,
) {
  const { value, setValue, disabled } = useFieldBinding<Value>(props)
  return <ButtonGroup {...props} disabled={disabled} value={value} onChangeValue={setValue} />
}
