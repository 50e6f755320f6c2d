import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { withoutGaps } from '@habitra/utils'
import { useId, useState, type Ref } from 'react'
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputKeyPressEvent,
  type ViewStyle,
} from 'react-native'
import { getFieldAria, useFieldState, type FieldProps } from '../field/fieldState'
import { TextInputFieldHelperText } from '../field/TextInputFieldHelperText'
import { useOwnTexts } from '../kitTexts'
import { HStack } from '../Stack'
import { Text } from '../Text'
import { useCaretAtEnd } from '../TextInput'

export interface VerificationInputProps extends Omit<FieldProps, 'loading' | 'error'> {
  /** Reaches the text input. */
  ref?: Ref<TextInput>
  /** Which code is asked for. */
  'aria-label'?: string
  value: string
  /** A text is shown below the cells. */
  error?: string | boolean
  /** How many characters the code has. */
  numFields?: number
  /** Of the row of cells. */
  style?: StyleProp<ViewStyle>
  /** Of each cell. */
  fieldStyle?: StyleProp<ViewStyle>
  onChange: (text: string) => void
  onComplete?: (text: string) => void
}

/** A short code in cells. What is typed goes into one invisible field over them, so that a code can be pasted whole. */
export function VerificationInput({
  ref,
  'aria-label': label,
  value,
  error,
  numFields = 6,
  style,
  fieldStyle,
  onChange,
  onComplete,
  ...field
}: VerificationInputProps) {
  const { colors, mode, rounding, spacing, colorByMode } = useTheme()
  const { code } = useOwnTexts(english, spanish)
  const { small } = useWindowDimensionsQuery()
  const [isFocused, setFocused] = useState(false)
  const { selection, onSelectionChange, release } = useCaretAtEnd(value)
  const helperTextID = useId()
  const state = useFieldState({ ...field, error: error ? String(error) : undefined }, isFocused)
  const isDisabled = state.status === 'disabled'
  const helperText = error === true ? undefined : state.helperText

  const change = (input: string) => {
    const text = withoutGaps(input)
    if (text.length > numFields || text === value) return
    release(text)
    onChange(text)
    if (text.length === numFields) onComplete?.(text)
  }

  const nextCell = Math.min(value.length, numFields - 1)
  const getBorderColor = (cell: number) => {
    if (state.status === 'invalid') return colors.errorPrimary
    return state.status === 'focused' && cell === nextCell ? colors.primary : colors.borderLow
  }

  return (
    <View style={{ width: '100%', maxWidth: 54 * numFields + 16 * (numFields - 1) }}>
      <HStack aria-hidden testID="verification" spacing={small ? 8 : 16} style={style}>
        {Array.from({ length: numFields }, (_, cell) => (
          <View
            key={cell}
            style={[
              styles.cell,
              {
                borderColor: getBorderColor(cell),
                borderRadius: rounding.md,
                backgroundColor: colors.backgroundContainer,
                opacity: isDisabled ? 0.4 : 1,
              },
              fieldStyle,
            ]}
          >
            <Text style={{ fontSize: 24, lineHeight: 32, color: colorByMode('gray800', 'gray050') }}>
              {value[cell] ?? '-'}
            </Text>
          </View>
        ))}
      </HStack>
      <TextInput
        ref={ref}
        keyboardAppearance={mode}
        {...getFieldAria(state, isFocused)}
        aria-label={label ?? code}
        aria-describedby={helperText && helperTextID}
        accessibilityHint={helperText}
        value={value}
        onChangeText={change}
        editable={!isDisabled}
        selection={selection}
        onSelectionChange={onSelectionChange}
        onKeyPress={swallowArrows}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
        {...codeEntry}
      />
      <TextInputFieldHelperText
        id={helperTextID}
        color={state.status === 'invalid' ? colors.inputHelperTextError : undefined}
        // Below the first cell, and without a line of its own while there is nothing to say.
        style={{ minHeight: 0, marginLeft: -spacing.md }}
      >
        {helperText}
      </TextInputFieldHelperText>
    </View>
  )
}

const english = { code: 'Verification code' }
const spanish = { code: 'Código de verificación' }

const codeEntry = {
  autoFocus: true,
  autoComplete: 'one-time-code',
  autoCorrect: false,
  keyboardType: 'phone-pad',
  // Phones offer to paste into an empty field only where there is a caret. This one has no colour.
  caretHidden: Platform.OS === 'web',
  selectionColor: 'transparent',
  underlineColorAndroid: 'transparent',
} as const

function swallowArrows(event: TextInputKeyPressEvent) {
  if (event.nativeEvent.key.startsWith('Arrow')) event.preventDefault()
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: 64, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  input: {
    ...StyleSheet.absoluteFill,
    height: 64,
    color: 'transparent',
    backgroundColor: 'transparent',
    outlineWidth: 0,
  },
})
