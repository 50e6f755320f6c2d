import { CloseCircleSolid } from '@habitra/icons'
import { useMergedRef } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useRef, type ReactNode, type Ref } from 'react'
import { StyleSheet, TextInput, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { PressableOpacity } from '../PressableOpacity'
import { useTextScaling } from '../Text'

interface ClearableInputProps extends TextInputProps {
  ref?: Ref<TextInput>
  /** Stands before the text; a press on it leads there. */
  start: ReactNode
  startStyle: ViewStyle
  /** Stands behind a text that can't be cleared: one that is empty or can't be edited. */
  end: ReactNode
  onClearInput: () => void
  /** Of the clear button. */
  clearSize: number
  clearColor: string
  clearInset: number
  onFocusChange?: (isFocused: boolean) => void
  rowStyle: StyleProp<ViewStyle>
  rowTestID?: string
}

/** A row to type in, with a button that empties it. */
export function ClearableInput({
  ref,
  start,
  startStyle,
  end,
  onClearInput,
  clearSize,
  clearColor,
  clearInset,
  onFocusChange,
  rowStyle,
  rowTestID,
  value,
  onFocus,
  onBlur,
  style,
  ...props
}: ClearableInputProps) {
  const { mode } = useTheme()
  const { clearValue } = useKitTexts()
  const input = useRef<TextInput>(null)
  const focusInput = () => input.current?.focus()
  return (
    <View testID={rowTestID} style={[styles.row, rowStyle]}>
      <PressableOpacity aria-hidden tabIndex={-1} onPress={focusInput} style={[styles.button, startStyle]}>
        {start}
      </PressableOpacity>
      <TextInput
        {...useTextScaling()}
        keyboardAppearance={mode}
        {...props}
        ref={useMergedRef(input, ref)}
        value={value ?? ''}
        onFocus={(event) => {
          onFocus?.(event)
          onFocusChange?.(true)
        }}
        onBlur={(event) => {
          onBlur?.(event)
          onFocusChange?.(false)
        }}
        style={[styles.input, style]}
      />
      {value && props.editable !== false ? (
        <PressableOpacity
          role="button"
          aria-label={clearValue}
          onPress={() => {
            onClearInput()
            focusInput()
          }}
          style={[styles.button, { paddingHorizontal: clearInset }]}
        >
          <CloseCircleSolid size={clearSize} color={clearColor} />
        </PressableOpacity>
      ) : (
        end
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  // As high as the row.
  button: { alignSelf: 'stretch', justifyContent: 'center' },
  input: { flex: 1, minWidth: 0 },
})
