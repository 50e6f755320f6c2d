/*
 * How a form control of the kit is made. A text field, a checkbox, a switch and a slider differ in what they take and
 * how they look; these steps are the same for all:
 *
 * 1. Its properties extend `FieldProps`. `getFieldState` decides, once for all controls, which state wins and what the
 *    line below the control says. Nothing else looks at `disabled`, `loading`, `error` or `required` again.
 * 2. What it does (focus, keys, clearing, toggling) sits in a hook or a plain function that draws nothing.
 * 3. What stands around it is drawn here, and it brings the content only. `FieldBox`: a value in a box, be it a text
 *    input (`TextInputFieldBase`), a text to read and press, several inputs in a row or chips on several lines.
 *    `FieldGroup`: several small controls that make one field (`CheckboxGroupBase`). `ControlField`: a single small one.
 * 4. What it looks like comes from a table with one row for each `FieldStatus`. For a box that is `useTextInputStyles`,
 *    and `useTextInputAdornment` for the icons at its ends.
 * 5. `getFieldAria` and the label name the control and its state for screen readers, without the caller's help.
 * 6. It is controlled: the value comes in, changes go out. `@habitra/forms` ties it to a form under the name
 *    `Form…`, through `useFieldBinding`.
 * 7. It stands here once. Where the kits differ, that is an option; `@habitra/native-ui` and `@habitra/forms` pass it on.
 *
 * This folder imports none of the controls that are made with it.
 */
import { useKitTexts } from '../kitTexts'

export interface FieldProps {
  required?: boolean
  requiredText?: string
  disabled?: boolean
  /** The value is still on its way: the field can't be changed yet. */
  loading?: boolean
  /** An empty text is no error. */
  error?: string
}

export type FieldStatus = 'idle' | 'focused' | 'invalid' | 'disabled'

export interface FieldState {
  status: FieldStatus
  isRequired: boolean
  /** The line below the field: what is wrong with it, else that it is required. */
  helperText?: string
}

export function getFieldState(
  { required = false, requiredText, disabled, loading, error }: FieldProps,
  isFocused = false,
): FieldState {
  if (disabled || loading) return { status: 'disabled', isRequired: false }
  if (error) return { status: 'invalid', isRequired: required, helperText: error }
  return {
    status: isFocused ? 'focused' : 'idle',
    isRequired: required,
    helperText: required ? requiredText : undefined,
  }
}

/** With the kit's own word for a required field that has none. */
export function useFieldState({ requiredText, ...field }: FieldProps, isFocused?: boolean) {
  const { required } = useKitTexts()
  return getFieldState({ ...field, requiredText: requiredText ?? required }, isFocused)
}

/** Browsers take the focus from a disabled input, and one that submits its form disables itself until the reply. */
export const getFieldAria = ({ status, isRequired }: FieldState, isFocused = false) => ({
  'aria-disabled': status === 'disabled' && !isFocused,
  'aria-invalid': status === 'invalid',
  'aria-required': isRequired,
})
