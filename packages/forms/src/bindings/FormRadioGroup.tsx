/*
 * Ties a radio group to one form value of any type; bindRadioGroup merges the properties with the
 * binding.
 */
import { bindRadioGroup, type BoundRadioGroupProps } from '@habitra/shared-ui'
import { RadioGroup } from '../fields/labelledControls'
import { useFieldBinding } from './useFieldBinding'

export const FormRadioGroup = <Value,>(props: BoundRadioGroupProps<Value>) => (
  <RadioGroup {...bindRadioGroup(props, useFieldBinding<Value>(props))} />
)
