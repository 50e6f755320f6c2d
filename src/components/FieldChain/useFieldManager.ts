import { useState } from 'react'
import { FieldManager, type Field } from './FieldManager'

/** Moves the focus among the text fields of a form, which go by the names of its `Values`. */
export function useFieldManager<Values extends object = object>() {
  type Name = keyof Values & string
  const [manager] = useState(() => new FieldManager())
  const addFieldRef = (name: Name) => (el: Field['el'] | null) => {
    if (el) manager.addField({ name, el })
  }
  return {
    /** For the field's `ref`. */
    addFieldRef,
    addField: (name: Name) => ({ name, ref: addFieldRef(name) }),
    onFocus: (name: Name) => () => {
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
export function useFieldProps<Values extends object = object>() {
  type Name = keyof Values & string
  const manager = useFieldManager<Values>()
  const { inputAccessoryViewID } = useAccessoryView()
  return {
    ...manager,
    inputAccessoryViewID,
    /** For a field with another one after it. */
    addTextInputProps: (name: Name) => ({
      returnKeyType: 'next' as const,
      onFocus: manager.onFocus(name),
      onSubmitEditing: manager.nextField,
      // Else a phone's keyboard goes down and comes up again between the two.
      submitBehavior: 'submit' as const,
      inputAccessoryViewID,
    }),
    /** What the last field's return key does is the form's business. */
    addLastTextInputProps: (name: Name) => ({
      returnKeyType: 'done' as const,
      onFocus: manager.onFocus(name),
      inputAccessoryViewID,
    }),
  }
}

export type FieldChain<Name extends string> = ReturnType<typeof useFieldProps<Record<Name, unknown>>>
