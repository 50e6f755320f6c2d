/*
 * Ties a searchable list to a choice of several options that the caller holds. Whatever changes
 * the choice reads the current selectedValue and hands a new array to onChange; the caller must
 * pass that back in for it to show. A pick in the list, Backspace and the returned onAdd and
 * onRemove share the same two helpers.
 */
import { useReducer } from 'react'
import { getFirstState } from './comboBoxReducer'
import { multiSelectReducer } from './multiSelectReducer'
import { useComboBox, type ComboBoxOptions } from './useComboBox'

interface MultiSelectReducerOptions<Option> extends ComboBoxOptions<Option> {
  /** In the order in which they were chosen. */
  selectedValue: readonly Option[]
  onChange: (options: Option[]) => void
}

/** The choice of several options out of a list that can be searched. */
export function useMultiSelectReducer<Option extends object>({
  selectedValue,
  onChange,
  ...options
}: MultiSelectReducerOptions<Option>) {
  const { closeOnChange = false, getOptionValue } = options
  const [state, dispatch] = useReducer(multiSelectReducer, closeOnChange, getFirstState)
  const { inputValue } = state
  // Compares by value, so an option object that was built anew by a later search still counts as
  // the chosen one.
  const isSame = (option: Option, other: Option) => getOptionValue(option) === getOptionValue(other)

  const add = (option: Option) => {
    dispatch({ type: 'addOption' })
    onChange([...selectedValue, option])
  }
  const onRemove = (option: Option) => {
    if (selectedValue.length > 0) onChange(selectedValue.filter((other) => !isSame(option, other)))
  }

  const { searchBy, ...comboBox } = useComboBox(options, {
    state,
    dispatch,
    search: inputValue,
    searchAtRest: inputValue,
    toggle: (option) => {
      const isChosen = selectedValue.some((other) => isSame(option, other))
      if (isChosen) onRemove(option)
      else add(option)
      return !isChosen
    },
    onBackspace: (event) => {
      const last = selectedValue.at(-1)
      // While there is text, Backspace belongs to the text.
      if (inputValue || !last) return
      event.preventDefault()
      // A last choice that the present options don't contain stays, though the key press is
      // swallowed.
      if (options.options.some((option) => isSame(option, last))) onRemove(last)
    },
    onClear: () => onChange([]),
  })

  return {
    ...comboBox,
    onAdd: (option: Option) => {
      add(option)
      searchBy('')
    },
    onRemove,
    hasValue: comboBox.inputHasValue || selectedValue.length > 0,
    isFocused: state.inputFocused || state.selectListOpen,
  }
}
