import { useTheme } from '@habitra/tokens'
import { useMergedRef } from '@habitra/hooks'
import { useState, type ReactNode, type Ref } from 'react'
import { Platform, View, type StyleProp, type TextInput, type TextInputProps, type ViewStyle } from 'react-native'
import { ClearableInput } from '../TextInput'

export interface FilterTextInputProps {
  ref?: Ref<TextInput>
  /** A second ref to the same input. */
  inputRef?: Ref<TextInput>
  value: string
  onChangeText: (text: string) => void
  onClearInput: () => void
  /** The return key. */
  onSubmit?: (value: string) => void
  placeholder?: string
  /** What a screen reader calls the input; else it is the placeholder. */
  label?: string
  /** A ready view, as a rule an icon. */
  StartAdornment?: ReactNode
  textInputProps?: TextInputProps & { disabled?: boolean }
  /** Of the row. */
  style?: StyleProp<ViewStyle>
  focusedStyle?: StyleProp<ViewStyle>
  /** The id of a list that the arrow keys go through from here, and that of the row they have come to. */
  ariaControls?: string
  ariaActiveDescendant?: string
}

export function FilterTextInput({
  ref,
  inputRef,
  value,
  onChangeText,
  onClearInput,
  onSubmit,
  placeholder,
  label = placeholder,
  StartAdornment,
  textInputProps: { disabled = false, ...textInputProps } = {},
  style,
  focusedStyle,
  ariaControls,
  ariaActiveDescendant,
}: FilterTextInputProps) {
  const { colors, fonts, rounding } = useTheme()
  const [isFocused, setFocused] = useState(false)
  const listKeys = Platform.OS === 'web' && {
    role: 'combobox' as const,
    'aria-expanded': true,
    'aria-autocomplete': 'list',
    'aria-controls': ariaControls,
    'aria-activedescendant': ariaActiveDescendant,
  }
  return (
    <ClearableInput
      aria-label={label}
      editable={!disabled}
      {...textInputProps}
      {...(ariaControls && listKeys)}
      ref={useMergedRef(inputRef, ref)}
      value={value}
      onChangeText={onChangeText}
      onClearInput={onClearInput}
      onSubmitEditing={onSubmit && (() => onSubmit(value))}
      // In a browser the caret stays, for the next try.
      blurOnSubmit={Platform.OS === 'web' ? false : undefined}
      placeholder={placeholder}
      placeholderTextColor={colors.filterControlInputPlaceholderText}
      onFocusChange={setFocused}
      selectionColor={colors.primary}
      cursorColor={colors.textPrimary}
      start={StartAdornment}
      startStyle={{ paddingHorizontal: StartAdornment ? 7 : 0 }}
      end={<View style={{ width: 34 }} />}
      clearSize={20}
      clearColor={colors.filterControlInputClearAdornment}
      clearInset={7}
      rowStyle={[
        {
          height: 42,
          borderTopLeftRadius: rounding.md,
          borderTopRightRadius: rounding.md,
          borderBottomWidth: 1,
          borderColor: colors.filterControlInputBorder,
          backgroundColor: disabled ? colors.filterControlInputBackgroundDisabled : colors.filterControlInputBackground,
        },
        style,
        isFocused && focusedStyle,
      ]}
      style={[
        fonts.semibold,
        { fontSize: 14, height: '100%', color: colors.filterControlInputText },
        textInputProps.style,
      ]}
    />
  )
}
