import type Fuse from 'fuse.js/basic'
import { useEffect, type RefObject } from 'react'
import type { BlurEvent, FlatList, FocusEvent, TextInput, TextInputKeyPressEvent } from 'react-native'
import { moveMark, type ComboBoxAction, type ComboBoxState } from './comboBoxReducer'
import type { ListEntry } from './ComboBoxOption'
import { labelToID, type OptionGetters } from './options'

export interface ComboBoxOptions<Option> extends Required<OptionGetters<Option>> {
  options: readonly Option[]
  fuse: Fuse<Option>
  closeOnChange?: boolean
  /** Whether the text that is typed narrows the options here. */
  filtering?: boolean
  disabled?: boolean
  textInputRef: RefObject<TextInput | null>
  flatListRef: RefObject<FlatList<ListEntry<Option>> | null>
  /** Learns by which text to search, also when the field itself changes it. */
  onParentTextInputChange?: (text: string) => void
  onParentFocus?: (event: FocusEvent) => void
  onParentBlur?: (event: BlurEvent) => void
}

interface ComboBoxRules<Option> {
  state: ComboBoxState
  dispatch: (action: ComboBoxAction) => void
  /** The text by which the options are searched; empty for all of them. */
  search: string
  /** The same for a list that closes or is opened as it was. */
  searchAtRest: string
  /** Chooses an option or takes the choice back. True when the search has led to what was wanted. */
  toggle: (option: Option, trigger: unknown) => boolean
  onBackspace: (event: TextInputKeyPressEvent) => void
  onClear: () => void
}

/** What both select fields do alike: opening, closing, searching, and the keys of the search box. */
export function useComboBox<Option>(
  {
    options,
    fuse,
    closeOnChange = false,
    filtering = true,
    disabled = false,
    getOptionLabel,
    textInputRef,
    flatListRef,
    onParentTextInputChange,
    onParentFocus,
    onParentBlur,
  }: ComboBoxOptions<Option>,
  { state, dispatch, search, searchAtRest, toggle, onBackspace, onClear }: ComboBoxRules<Option>,
) {
  const { selectListOpen, inputValue, inputFocused, optionFocusedIndex } = state
  if (state.closeOnChange !== closeOnChange) dispatch({ type: 'setOptions', payload: { closeOnChange } })
  if (disabled && selectListOpen) dispatch({ type: 'closeList' })

  // Nothing found is no reason to show nothing.
  const found = filtering && search ? fuse.search(search).map(({ item }) => item) : []
  const filteredOptions = found.length > 0 ? found : options
  const marked = optionFocusedIndex === undefined ? undefined : filteredOptions[optionFocusedIndex]

  useEffect(() => {
    if (!selectListOpen) flatListRef.current?.scrollToOffset({ offset: 0, animated: false })
  }, [flatListRef, selectListOpen])
  useEffect(() => {
    if (optionFocusedIndex !== undefined)
      flatListRef.current?.scrollToIndex({ index: optionFocusedIndex, viewPosition: 0.5, animated: false })
  }, [flatListRef, optionFocusedIndex])

  const searchBy = (text: string) => onParentTextInputChange?.(text)

  const hide = (payload?: { keyboard: boolean }) => {
    // The box goes with the list, which nobody would report as a blur.
    textInputRef.current?.blur()
    dispatch({ type: 'closeList', payload })
  }
  const close = (payload?: { keyboard: boolean }) => {
    hide(payload)
    searchBy(searchAtRest)
  }
  const openAfresh = () => {
    dispatch({ type: 'reset' })
    searchBy('')
    textInputRef.current?.focus()
  }

  const onToggle = (option: Option, trigger?: unknown) => {
    if (!toggle(option, trigger)) return
    if (state.closeOnChange) hide()
    searchBy('')
  }

  const onInputKeyPress = (event: TextInputKeyPressEvent) => {
    const { key } = event.nativeEvent
    if (key === 'ArrowDown' || key === 'ArrowUp') {
      if (options.length === 0 || !selectListOpen) return
      event.preventDefault() // The caret would jump, or the page scroll.
      dispatch({ type: 'changeOptionFocus', payload: moveMark(key, optionFocusedIndex, filteredOptions.length) })
    } else if (key === 'Enter') {
      event.preventDefault()
      if (marked) onToggle(marked, false)
    } else if (key === 'Backspace') onBackspace(event)
    else if (key === 'Escape' && selectListOpen) close({ keyboard: true })
  }

  return {
    searchBy,
    onToggle,
    onInputKeyPress,
    onFocus: (event: FocusEvent) => {
      if (disabled) return
      dispatch({ type: 'inputFocus' })
      onParentFocus?.(event)
    },
    onBlur: (event: BlurEvent) => {
      if (disabled) return
      dispatch({ type: 'inputBlur' })
      onParentBlur?.(event)
    },
    onReset: () => {
      if (disabled) return
      onClear()
      openAfresh()
    },
    onToggleMenu: () => {
      if (disabled) return
      if (selectListOpen) close()
      else openAfresh()
    },
    onClosePortal: () => close(),
    /** The search box has a clear button of its own. */
    onClearSearch: openAfresh,
    onTextInputChange: (text: string) => {
      dispatch({ type: 'changeText', payload: text })
      searchBy(text)
    },
    onLabelPress: () => {
      dispatch({ type: 'openList' })
      searchBy(searchAtRest)
      textInputRef.current?.focus()
    },
    filteredOptions,
    focusedOptionID: marked && labelToID(getOptionLabel(marked), optionFocusedIndex ?? 0),
    inputHasValue: inputValue !== '',
    isInputFocused: inputFocused,
    selectListOpen,
    inputValue,
    optionFocusedIndex,
  }
}
