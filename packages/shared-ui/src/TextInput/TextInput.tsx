import { useTheme } from '@habitra/tokens'
import type { Ref } from 'react'
import {
  Platform,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextInputSubmitEditingEvent,
} from 'react-native'
import { useKitTexts } from '../kitTexts'
import { useTextScaling } from '../Text'

/** The phone's text input in the kit's looks; everything that the native one takes goes to it. */
export function TextInput({
  style,
  editable = true,
  onSubmitEditing,
  ...props
}: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  const { colors, fonts, mode, spacing } = useTheme()
  const { ok } = useKitTexts()
  return (
    <NativeTextInput
      {...useTextScaling()}
      keyboardAppearance={mode}
      // An iPhone's digits come without a return key: this one stands above them, and above no other keys.
      inputAccessoryViewButtonLabel={Platform.OS === 'ios' && onSubmitEditing ? ok : undefined}
      // The return key ends typing on a phone; in a browser the caret stays.
      blurOnSubmit={Platform.OS === 'web' ? false : undefined}
      // Else an iPhone wraps a long text that has a line height, and a single line shows no more than its beginning.
      lineBreakModeIOS={props.multiline ? undefined : 'tail'}
      placeholderTextColor={editable ? colors.inputPlaceholderText : colors.inputPlaceholderTextDisabled}
      {...props}
      // With one, an iPhone sets its keyboard up anew at each letter: from the digits it jumps back to the letters.
      inputAccessoryViewID={Platform.OS === 'ios' ? undefined : props.inputAccessoryViewID}
      editable={editable}
      onSubmitEditing={onSubmitEditing && ((event) => !isHeldKey(event) && onSubmitEditing(event))}
      style={[
        fonts.regular,
        {
          width: '100%',
          minHeight: 56,
          fontSize: 16,
          lineHeight: 22,
          paddingHorizontal: spacing.md,
          paddingTop: spacing.xl,
          paddingBottom: spacing.xs,
          backgroundColor: editable ? colors.inputBackground : colors.inputBackgroundDisabled,
          color: editable ? colors.inputText : colors.inputTextDisabled,
        },
        style,
      ]}
    />
  )
}

/** Only browsers go on reporting a return key that is held down. */
const isHeldKey = ({ nativeEvent }: TextInputSubmitEditingEvent) => 'repeat' in nativeEvent && nativeEvent.repeat
