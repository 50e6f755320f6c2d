/*
 * Ties the labelled checkbox group to a form field that holds the chosen values as a list.
 */
import { bindCheckboxGroup, type BoundCheckboxGroupProps } from '@habitra/shared-ui'
import { CheckboxGroup } from '../fields/labelledControls'
import { useFieldBinding } from './useFieldBinding'

export const FormCheckboxGroup = <Value,>(props: BoundCheckboxGroupProps<Value>) => (
  <CheckboxGroup {...bindCheckboxGroup(props, useFieldBinding<Value[]>(props))} />
)
