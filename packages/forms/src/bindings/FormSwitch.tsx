/*
 * Ties a switch to one boolean of the form; bindSwitch merges properties and binding.
 */
import { bindSwitch, type BoundSwitchProps } from '@habitra/shared-ui'
import { Switch } from '../fields/labelledControls'
import { useFieldBinding } from './useFieldBinding'

export const FormSwitch = (props: BoundSwitchProps) => (
  <Switch {...bindSwitch(props, useFieldBinding<boolean>(props))} />
)
