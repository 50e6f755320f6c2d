import { useWindowDimensionsQuery } from '@habitra/hooks'
import {
  Button,
  Popover,
  PopoverPanel,
  SearchInput,
  useAutoFocusInsideComponent,
  useTheme,
  Wrap,
  type PopoverProps,
} from '@habitra/shared-ui'
import type { RefObject } from 'react'
import { Platform, useWindowDimensions, type TextInput } from 'react-native'
import { SelectListBox, type SelectListBoxProps } from './SelectListBox'
import { useSelectTexts } from './strings'
import type { useComboBox } from './useComboBox'

export type ComboBox<Option> = Omit<ReturnType<typeof useComboBox<Option>>, 'searchBy'>

interface OptionsPopoverProps<Option>
  extends
    Pick<SelectListBoxProps<Option>, 'flatListRef' | 'getOptionLabel' | 'getOptionValue' | 'flatListProps' | 'value'>,
    Pick<PopoverProps, 'targetRef'> {
  name: string
  label?: string
  testID?: string
  /** Of the field. */
  width?: number
  /** Whether there is a box to search the options. */
  searchable: boolean
  textInputRef: RefObject<TextInput | null>
  onRetry?: () => void
  comboBox: ComboBox<Option>
}

/** The list of a select field, below the box that searches it. */
export function OptionsPopover<Option extends object>({
  name,
  label,
  testID,
  width,
  searchable,
  targetRef,
  textInputRef,
  onRetry,
  comboBox,
  ...listBox
}: OptionsPopoverProps<Option>) {
  const { spacing } = useTheme()
  const { search, tryAgain } = useSelectTexts()
  const { height } = useWindowDimensions()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const AutoFocusInside = useAutoFocusInsideComponent()
  const { selectListOpen, filteredOptions, optionFocusedIndex, onInputKeyPress, onToggle } = comboBox
  const listID = `${name}-combobox-list`

  return (
    <Popover
      visible={selectListOpen}
      onClose={comboBox.onClosePortal}
      aria-label={label}
      targetRef={targetRef}
      placement="bottom-start"
      offset={{ skidding: 0, distance: 0 }}
    >
      <PopoverPanel testID={testID} width={width} style={isNarrow && { height: height * 0.8 }}>
        {searchable && (
          <Wrap component={AutoFocusInside}>
            <SearchInput
              ref={textInputRef}
              size="small"
              value={comboBox.inputValue}
              onChangeText={comboBox.onTextInputChange}
              onClearInput={comboBox.onClearSearch}
              textInputProps={{
                ...(Platform.OS === 'web' && {
                  role: 'combobox',
                  'aria-expanded': true,
                  'aria-autocomplete': 'list',
                  'aria-controls': listID,
                  'aria-activedescendant': comboBox.focusedOptionID,
                }),
                'aria-label': search,
                autoFocus: true,
                // Whoever types searches anew.
                selectTextOnFocus: true,
                autoComplete: 'off',
                autoCorrect: false,
                autoCapitalize: 'none',
                importantForAutofill: 'no',
                onKeyPress: onInputKeyPress,
                onFocus: comboBox.onFocus,
                onBlur: comboBox.onBlur,
              }}
              style={{ marginBottom: spacing.sm }}
            />
          </Wrap>
        )}
        <SelectListBox
          {...listBox}
          id={listID}
          labelID={`${listID}-label`}
          // On phones it has to stay there until the sheet has gone out of sight.
          selectListOpen
          filteredOptions={filteredOptions}
          optionFocusedIndex={optionFocusedIndex}
          handleToggle={onToggle}
          onKeyDown={onInputKeyPress}
        />
        {onRetry && (
          <Button
            variation="outlined"
            onPress={() => {
              // The button goes.
              textInputRef.current?.focus()
              onRetry()
            }}
            style={{ marginTop: spacing.sm }}
          >
            {tryAgain}
          </Button>
        )}
      </PopoverPanel>
    </Popover>
  )
}
