import { comboBoxReducer, type ComboBoxAction, type ComboBoxState } from './comboBoxReducer'

export interface SelectReducerState extends ComboBoxState {
  /** Whether the text was typed, in place of the label of what is chosen. */
  inputDirty: boolean
}

type SelectAction =
  | ComboBoxAction
  | { type: 'addOption'; payload: { text: string; keyboardEvent: boolean } }
  | { type: 'removeOption' }
  | { type: 'rawUpdate'; payload: Partial<SelectReducerState> }

export function selectReducer(state: SelectReducerState, action: SelectAction): SelectReducerState {
  switch (action.type) {
    case 'addOption': {
      const { text, keyboardEvent } = action.payload
      return {
        ...state,
        inputDirty: false,
        inputValue: text,
        inputFocused: state.inputFocused && !state.closeOnChange,
        selectListOpen: keyboardEvent || (state.selectListOpen && !state.closeOnChange),
      }
    }
    case 'removeOption':
      return { ...state, inputDirty: false, inputValue: '' }
    case 'changeText':
      return { ...comboBoxReducer(state, action), inputDirty: true }
    case 'rawUpdate':
      return { ...state, ...action.payload }
    default:
      return comboBoxReducer(state, action)
  }
}
