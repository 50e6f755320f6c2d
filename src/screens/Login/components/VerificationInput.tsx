import { useWindowDimensionsQuery } from '@habitra/hooks'
import { HStack, Text, useCaretAtEnd, useTheme } from '@habitra/native-ui'
import { useState, type Ref } from 'react'
import { StyleSheet, TextInput, View, type StyleProp, type TextInputKeyPressEvent, type ViewStyle } from 'react-native'

export interface VerificationInputProps {
  /** Reaches the text input. */
  ref?: Ref<TextInput>
  label: string
  value: string
  error?: boolean
  /** How many characters the code has. */
  numFields?: number
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  fieldStyle?: StyleProp<ViewStyle>
  onChange?: (text: string) => void
  onComplete?: (text: string) => void
}

/** A short code in cells. What is typed goes into one invisible field over them, so that a code can be pasted whole. */
export function VerificationInput({
  ref,
  label,
  value,
  error = false,
  numFields = 6,
  disabled = false,
  style,
  fieldStyle,
  onChange,
  onComplete,
}: VerificationInputProps) {
  const { colors, rounding, colorByMode } = useTheme()
  const { small } = useWindowDimensionsQuery()
  const [isFocused, setFocused] = useState(false)
  const { selection, onSelectionChange, release } = useCaretAtEnd(value)

  const change = (text: string) => {
    if (text.length > numFields) return
    release()
    onChange?.(text)
    if (text.length === numFields) onComplete?.(text)
  }

  const nextCell = Math.min(value.length, numFields - 1)
  const getBorderColor = (cell: number) => {
    if (error) return colors.error
    return isFocused && cell === nextCell ? colors.primary : colors.borderLow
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
                opacity: disabled ? 0.4 : 1,
              },
              fieldStyle,
            ]}
          >
            <Text style={{ fontSize: 24, color: colorByMode('gray800', 'gray050') }}>{value[cell] ?? '-'}</Text>
          </View>
        ))}
      </HStack>
      <TextInput
        ref={ref}
        aria-label={label}
        value={value}
        onChangeText={change}
        editable={!disabled}
        selection={selection}
        onSelectionChange={onSelectionChange}
        onKeyPress={swallowArrows}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
        {...codeEntry}
      />
    </View>
  )
}

const codeEntry = {
  autoFocus: true,
  autoComplete: 'one-time-code',
  autoCorrect: false,
  keyboardType: 'phone-pad',
  caretHidden: true,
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
