import { comboBoxReducer, type ComboBoxAction, type ComboBoxState } from './comboBoxReducer'

export type MultiSelectReducerState = ComboBoxState

export const multiSelectReducer = (
  state: MultiSelectReducerState,
  action: ComboBoxAction | { type: 'addOption' },
): MultiSelectReducerState =>
  action.type === 'addOption'
    ? { ...state, inputValue: '', selectListOpen: state.selectListOpen && !state.closeOnChange }
    : comboBoxReducer(state, action)
