/*
 * Ties a searchable list to a single choice that the caller holds as selectedValue. The text in
 * the box serves two ends: with the list closed it is brought back to the label of the choice,
 * with the list open it is the search. Picks, removals and clearing go out through onChange, and
 * the next selectedValue then decides the resting text.
 */
import { isTruthy } from '@habitra/utils'
import { useReducer } from 'react'
import { getFirstState } from './comboBoxReducer'
import { selectReducer } from './selectReducer'
import { useComboBox, type ComboBoxOptions } from './useComboBox'

interface SelectReducerOptions<Option> extends ComboBoxOptions<Option> {
  selectedValue?: Option
  /** Gets nothing when the choice is taken back. */
  onChange: (option?: Option) => void
}

/** The choice of one option out of a list that can be searched. */
export function useSelectReducer<Option>({ selectedValue, onChange, ...options }: SelectReducerOptions<Option>) {
  const { closeOnChange = false, getOptionLabel, getOptionValue } = options
  const [state, dispatch] = useReducer(selectReducer, { ...getFirstState(closeOnChange), inputDirty: false })
  const { inputValue, selectListOpen } = state

  // Only undefined means no choice: values such as 0 or an empty string are options.
  const hasValue = selectedValue !== undefined
  const displayValue = hasValue ? getOptionLabel(selectedValue) : undefined
  const restingText = displayValue ?? ''
  // Runs while rendering, so the box doesn't first paint a leftover search. With "Rome" chosen and
  // "Ro" typed, closing the list puts "Rome" back; without a choice the text becomes empty and
  // inputDirty true. The comparison keeps this from dispatching on every render.
  if (!selectListOpen && inputValue !== restingText)
    dispatch({ type: 'rawUpdate', payload: { inputValue: restingText, inputDirty: !restingText } })

  const isSelected = (option: Option) => hasValue && getOptionValue(option) === getOptionValue(selectedValue)

  const remove = () => {
    dispatch({ type: 'removeOption' })
    onChange(undefined)
  }

  const { searchBy, ...comboBox } = useComboBox(options, {
    state,
    dispatch,
    // While the box shows what is chosen, nobody is searching.
    search: inputValue === displayValue ? '' : inputValue,
    searchAtRest: '',
    toggle: (option, trigger) => {
      if (isSelected(option)) remove()
      else {
        dispatch({
          type: 'addOption',
          payload: { text: getOptionLabel(option), keyboardEvent: isTruthy(trigger) },
        })
        onChange(option)
      }
      return true
    },
    onBackspace: () => {
      // With one character left, this press empties the box, and the choice goes with it.
      if (inputValue.length === 1) onChange(undefined)
    },
    onClear: () => onChange(undefined),
  })

  return {
    ...comboBox,
    // What the box shows at first is the choice.
    onClearSearch: comboBox.onReset,
    onRemove: () => {
      remove()
      searchBy('')
    },
    displayValue,
    selectedlistBoxValue: comboBox.filteredOptions.filter(isSelected),
    hasValue,
    isFocused: state.inputFocused,
    inputDirty: state.inputDirty,
  }
}
