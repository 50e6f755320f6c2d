import type { SwitchProps } from '@habitra/shared-ui'
import { Switch } from '../fields/labelledControls'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

export function FormSwitch(props: FormFieldBinding & Omit<SwitchProps, 'value' | 'onValueChange'>) {
  const { value, setValue, touch, error, disabled } = useFieldBinding<boolean>(props)
  return <Switch error={error} onBlur={touch} {...props} disabled={disabled} value={value} onValueChange={setValue} />
}
