import { CloseCircleSolid, Search } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { mergeRefs } from '@habitra/utils'
import { useRef, useState, type ReactNode, type Ref } from 'react'
import { TextInput, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { PressableOpacity } from '../PressableOpacity'

const sizes = {
  large: { maxHeight: 56, magnifier: 28, magnifierInset: { paddingLeft: 15, paddingRight: 11 }, inset: 15, clear: 24 },
  small: { maxHeight: 44, magnifier: 20, magnifierInset: { paddingHorizontal: 7 }, inset: 7, clear: 20 },
}

interface SearchInputProps {
  ref?: Ref<TextInput>
  value?: string
  onChangeText?: (text: string) => void
  onClearInput: () => void
  placeholder?: string
  /** Changes the looks only. */
  disabled?: boolean
  size?: keyof typeof sizes
  textInputProps?: TextInputProps
  /** A ready view, shown while there is nothing typed and the box hasn't the focus. */
  EndAdornment?: ReactNode
  style?: StyleProp<ViewStyle>
  testID?: string
}

export function SearchInput({
  ref,
  value,
  onChangeText,
  onClearInput,
  placeholder,
  disabled = false,
  size = 'large',
  textInputProps,
  EndAdornment,
  style,
  testID,
}: SearchInputProps) {
  const { colors, fonts, rounding, shadows } = useTheme()
  const { clearValue } = useKitTexts()
  const textInputRef = useRef<TextInput>(null)
  const [isFocused, setFocused] = useState(false)
  const { maxHeight, magnifier, magnifierInset, inset, clear } = sizes[size]
  const focusInput = () => textInputRef.current?.focus()
  const border = disabled ? colors.inputStrokeDisabled : isFocused ? colors.inputStrokeFocused : colors.inputStroke

  return (
    <View
      testID={testID}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          width: '100%',
          maxHeight,
          borderWidth: 1,
          borderRadius: rounding.md,
          borderColor: border,
          backgroundColor: disabled ? colors.inputBackgroundDisabled : colors.inputBackground,
        },
        shadows.light,
        style,
      ]}
    >
      <PressableOpacity
        aria-hidden
        tabIndex={-1}
        onPress={focusInput}
        style={[{ height: '100%', justifyContent: 'center' }, magnifierInset]}
      >
        <Search size={magnifier} color={colors.inputAdornment} />
      </PressableOpacity>
      <TextInput
        role="searchbox"
        aria-label={placeholder}
        {...textInputProps}
        ref={mergeRefs([textInputRef, ref])}
        value={value ?? ''}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={disabled ? colors.inputPlaceholderTextDisabled : colors.inputPlaceholderText}
        onFocus={(event) => {
          textInputProps?.onFocus?.(event)
          setFocused(true)
        }}
        onBlur={(event) => {
          textInputProps?.onBlur?.(event)
          setFocused(false)
        }}
        style={[
          fonts.semibold,
          {
            flex: 1,
            minWidth: 0,
            fontSize: 16,
            paddingVertical: inset,
            color: disabled ? colors.inputTextDisabled : colors.inputText,
          },
          textInputProps?.style,
        ]}
      />
      {value ? (
        <PressableOpacity
          role="button"
          aria-label={clearValue}
          onPress={() => {
            onClearInput()
            focusInput()
          }}
          style={{ paddingHorizontal: inset }}
        >
          <CloseCircleSolid size={clear} color={colors.inputClearAdornment} />
        </PressableOpacity>
      ) : (
        !isFocused && EndAdornment && <View style={{ paddingHorizontal: inset }}>{EndAdornment}</View>
      )}
    </View>
  )
}
