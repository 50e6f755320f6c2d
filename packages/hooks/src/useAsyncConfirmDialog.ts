/*
 * Keeps the state of a confirm dialog and runs its request as an effect of the `onConfirm` event.
 * The reducer marks the button busy and schedules "confirm"; the effect then calls `confirm`
 * through `runToEnd`, which reports `requestComplete` on success and failure alike. The request's
 * promise travels beside the state, in a ref, back to the caller of `onConfirm`.
 */
import { otherwise } from '@habitra/utils'
import { useRef } from 'react'
import type { EffectQueue } from './effectStore'
import { runToEnd } from './runToEnd'
import { useEffectStore } from './useEffectStore'

const initialState = { visible: false, confirmButtonDisabled: false, confirmButtonLoading: false }

type ConfirmDialogState = typeof initialState
type EventType = 'onConfirm' | 'requestComplete' | 'onClose' | 'onOpen' | 'onToggle'
type DialogEvent = { type: EventType }

export function asyncConfirmDialogReducer(
  state: ConfirmDialogState,
  event: DialogEvent,
  schedule: (effect: 'confirm') => void,
): ConfirmDialogState {
  switch (event.type) {
    case 'onConfirm':
      schedule('confirm')
      return { ...state, confirmButtonDisabled: true, confirmButtonLoading: true }
    // Leaves `visible` alone, so a dialog closed meanwhile stays closed.
    case 'requestComplete':
      return { ...state, confirmButtonDisabled: false, confirmButtonLoading: false }
    case 'onClose':
      return { ...state, visible: false }
    case 'onOpen':
      return { ...state, visible: true }
    case 'onToggle':
      return { ...state, visible: !state.visible }
    default:
      return otherwise(event.type, state)
  }
}

/**
 * What a confirm dialog shows while its request runs. It stays open after that: closing it is up to the caller, as is a
 * failure, which `onConfirm` hands on.
 */
export function useAsyncConfirmDialog(initiallyVisible = false, confirm: () => unknown) {
  const request = useRef<Promise<unknown>>(undefined)
  // The initial state counts for the first drawing only; a later change of `initiallyVisible` does
  // nothing.
  const [state, send] = useEffectStore(
    { ...initialState, visible: initiallyVisible },
    reduce,
    (_effect: 'confirm', report) => {
      request.current = runToEnd(confirm, () => report({ type: 'requestComplete' }))
    },
  )
  const dispatch = (event: EventType | DialogEvent) => send(typeof event === 'string' ? { type: event } : event)
  return {
    ...state,
    dispatch,
    onConfirm: () => {
      dispatch('onConfirm')
      // Relies on the effect having run before `dispatch` returned; otherwise this would be the
      // promise of an earlier request, or undefined.
      return request.current
    },
    onClose: () => dispatch('onClose'),
    onOpen: () => dispatch('onOpen'),
    onToggle: () => dispatch('onToggle'),
  }
}

/**
 * Defined outside the hook because the store keeps the reducer it was created with.
 */
const reduce = (state: ConfirmDialogState, event: DialogEvent, effects: EffectQueue<'confirm'>) =>
  asyncConfirmDialogReducer(state, event, effects.start)
