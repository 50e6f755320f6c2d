import { useState } from 'react'
import { FieldManager, type Field } from './FieldManager'

/** Moves the focus among the text fields of a form. */
export function useFieldManager() {
  const [manager] = useState(() => new FieldManager())
  return {
    /** For the field's `ref`. */
    addFieldRef: (name: string) => (el: Field['el'] | null) => {
      if (el) manager.addField({ name, el })
    },
    onFocus: (name: string) => () => {
      manager.focused = name
    },
    blur: manager.blur,
    nextField: manager.next,
    prevField: manager.prev,
    focusField: manager.focusElement,
  }
}

/** The id under which iPhones look for what stands above the keyboard: the same for every form. */
export const useAccessoryView = () => ({ inputAccessoryViewID: 'formAccessory' })

/** The same, with the props that the text inputs need for it. */
export function useFieldProps() {
  const manager = useFieldManager()
  const { inputAccessoryViewID } = useAccessoryView()
  return {
    ...manager,
    inputAccessoryViewID,
    /** For a field with another one after it. */
    addTextInputProps: (name: string) => ({
      returnKeyType: 'next' as const,
      onFocus: manager.onFocus(name),
      onSubmitEditing: manager.nextField,
      // Else a phone's keyboard goes down and comes up again between the two.
      submitBehavior: 'submit' as const,
      inputAccessoryViewID,
    }),
    /** What the last field's return key does is the form's business. */
    addLastTextInputProps: (name: string) => ({
      returnKeyType: 'done' as const,
      onFocus: manager.onFocus(name),
      inputAccessoryViewID,
    }),
  }
}
