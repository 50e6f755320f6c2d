import { useFieldBinding, type FormFieldBinding } from '@habitra/forms'
import { ListItemSwitch } from '@habitra/native-ui'
import type { ComponentProps } from 'react'

interface FormListItemSwitchProps extends FormFieldBinding, Omit<ComponentProps<typeof ListItemSwitch>, 'name'> {
  /** Gets the field's name once the form holds the new value: to submit the form at once, say. */
  onSubmit?: (name: string) => void
}

/** A row's switch that belongs to a form. */
export function FormListItemSwitch({ name, disabled: isDisabled, onSubmit, ...props }: FormListItemSwitchProps) {
  const { value, setValue, disabled } = useFieldBinding<boolean>({ name, disabled: isDisabled })
  const change = (on: boolean) => {
    setValue(on)
    onSubmit?.(name)
  }
  return <ListItemSwitch name={name} value={value} onValueChange={change} disabled={disabled} {...props} />
}
