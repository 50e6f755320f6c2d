/*
 * Ties the labelled checkbox to a form field, with `bindCheckbox` joining the caller's props and
 * the field's binding.
 */
import { bindCheckbox, type BoundCheckboxProps, type CheckedState } from '@habitra/shared-ui'
import { Checkbox } from '../fields/labelledControls'
import { useFieldBinding } from './useFieldBinding'

export const FormCheckbox = (props: BoundCheckboxProps) => (
  <Checkbox {...bindCheckbox(props, useFieldBinding<CheckedState>(props))} />
)
