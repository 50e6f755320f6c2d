/** What a select field remembers of its list; what is chosen belongs to the caller. */
import { otherwise } from '@habitra/utils'

export interface ComboBoxState {
  /** Whether a choice closes the list. */
  closeOnChange: boolean
  inputFocused: boolean
  /** The text by which the options are searched. */
  inputValue: string
  /** The option that the arrow keys have led to. */
  optionFocusedIndex?: number
  selectListOpen: boolean
}

export type ComboBoxAction =
  | { type: 'setOptions'; payload: Pick<ComboBoxState, 'closeOnChange'> }
  | { type: 'changeOptionFocus'; payload: number }
  | { type: 'changeText'; payload: string }
  | { type: 'closeList'; payload?: { keyboard?: boolean } }
  | { type: 'openList' | 'inputFocus' | 'inputBlur' | 'reset' }

export const getFirstState = (closeOnChange: boolean): ComboBoxState => ({
  closeOnChange,
  inputFocused: false,
  inputValue: '',
  selectListOpen: false,
})

export function comboBoxReducer<State extends ComboBoxState>(state: State, action: ComboBoxAction): State {
  switch (action.type) {
    case 'setOptions':
      return { ...state, closeOnChange: action.payload.closeOnChange }
    case 'changeOptionFocus':
      return { ...state, optionFocusedIndex: action.payload }
    case 'changeText':
      return {
        ...state,
        inputValue: action.payload,
        optionFocusedIndex: undefined,
        selectListOpen: state.selectListOpen || action.payload !== '',
      }
    case 'closeList':
      return {
        ...state,
        selectListOpen: false,
        optionFocusedIndex: action.payload?.keyboard ? undefined : state.optionFocusedIndex,
      }
    case 'openList':
      return { ...state, selectListOpen: true }
    case 'inputFocus':
      return { ...state, inputFocused: true, selectListOpen: true }
    case 'inputBlur':
      return { ...state, inputFocused: false }
    case 'reset':
      return { ...state, inputFocused: true, inputValue: '', optionFocusedIndex: undefined, selectListOpen: true }
    default:
      return otherwise(action, state)
  }
}

/** From the last option the arrow keys go on to the first, and back. The mark may stand past a list that got shorter. */
export function moveMark(key: 'ArrowDown' | 'ArrowUp', mark: number | undefined, count: number): number {
  if (key === 'ArrowDown') return mark === undefined || mark >= count - 1 ? 0 : mark + 1
  return mark ? Math.min(mark, count) - 1 : count - 1
}
