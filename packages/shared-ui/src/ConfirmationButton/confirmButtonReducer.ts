import type { EffectQueue } from '@habitra/hooks'
import { otherwise } from '@habitra/utils'
import type { GestureResponderEvent } from 'react-native'

interface ConfirmButtonState {
  isConfirming: boolean
  /** The press that asked; the action gets it once it is confirmed. */
  event?: GestureResponderEvent
}

type ConfirmButtonAction =
  | { type: 'onToggle'; event: GestureResponderEvent; isConfirming?: boolean }
  | { type: 'onConfirm' | 'onCancel' | 'reset' }

type ConfirmButtonEffect = { type: 'confirm'; event?: GestureResponderEvent }

export const defaultConfirmButtonReducerState: ConfirmButtonState = { isConfirming: false }

export function confirmButtonReducer(
  state: ConfirmButtonState,
  action: ConfirmButtonAction,
  effects: Pick<EffectQueue<ConfirmButtonEffect>, 'start'>,
): ConfirmButtonState {
  switch (action.type) {
    case 'onToggle':
      return { event: action.event, isConfirming: action.isConfirming ?? !state.isConfirming }
    case 'onConfirm':
      effects.start({ type: 'confirm', event: state.event })
      return state
    case 'onCancel':
    case 'reset':
      return defaultConfirmButtonReducerState
    default:
      return otherwise(action, state)
  }
}
