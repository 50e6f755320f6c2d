import { ExclamationCircleSolid } from '@habitra/icons'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { useMergedRef } from '@habitra/hooks'
import { useRef, type Ref } from 'react'
import { StyleSheet, View, type TextInput as NativeTextInput, type TextInputProps } from 'react-native'
import { getFieldAria, getFieldState, type FieldStatus } from '../field/fieldState'
import { TextInput } from '../TextInput'
import { useTextInputEvents } from '../TextInputField'

interface EmbeddedTextInputProps extends TextInputProps {
  ref?: Ref<NativeTextInput>
  disabled?: boolean
  error?: boolean
}

const borders: Record<FieldStatus, ThemeColor> = {
  idle: 'borderLow',
  focused: 'primary',
  invalid: 'errorPrimary',
  disabled: 'borderLow',
}

/** A small text input for use inside other controls, beside a slider for one. */
export function EmbeddedTextInput({
  ref,
  disabled = false,
  error = false,
  value,
  style,
  ...props
}: EmbeddedTextInputProps) {
  const { colors, colorByMode, fonts, rounding, spacing } = useTheme()
  const textInputRef = useRef<NativeTextInput>(null)
  const { isFocused, onFocus, onBlur } = useTextInputEvents({ textInputRef, textInputProps: props, disabled })
  // While it is being corrected, an error shows no more.
  const state = getFieldState({ disabled, error: error && !isFocused ? 'error' : undefined }, isFocused)

  return (
    <View>
      <TextInput
        {...getFieldAria(state)}
        placeholderTextColor={disabled ? colorByMode('gray400', 'gray600') : colorByMode('gray600', 'gray400')}
        {...props}
        ref={useMergedRef(textInputRef, ref)}
        editable={!disabled}
        value={value ?? ''}
        onFocus={onFocus}
        onBlur={onBlur}
        style={[
          fonts.semibold,
          {
            minHeight: 0,
            height: 40,
            paddingTop: spacing.xs,
            paddingBottom: spacing.xs,
            backgroundColor: disabled ? colors.backgroundDisabled : colors.backgroundContainer,
            borderRadius: rounding.md,
            borderWidth: 1,
            borderColor: colors[borders[state.status]],
            color: disabled ? colors.textDisabled : colorByMode('gray800', 'gray050'),
          },
          style,
        ]}
      />
      {state.status === 'invalid' && (
        <View style={styles.icon}>
          <ExclamationCircleSolid color={colors.errorPrimary} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  icon: { position: 'absolute', top: 0, right: 16, height: 40, justifyContent: 'center', zIndex: 1 },
})
