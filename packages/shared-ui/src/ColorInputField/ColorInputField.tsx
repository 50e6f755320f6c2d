import { useTheme } from '@habitra/tokens'
import { isValidHex } from '@habitra/utils'
import { View } from 'react-native'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'

/** For a colour written in hex; shows it beside the text. */
export function ColorInputField({ textInputProps = {}, EndAdornment, ...props }: TextInputFieldProps) {
  const { rounding } = useTheme()
  const { value, onChangeText } = textInputProps
  const swatch = value && isValidHex(value) && (
    <View style={{ width: 24, height: 24, borderRadius: rounding.md, backgroundColor: value }} />
  )

  return (
    <TextInputField
      endAdornment={EndAdornment ? undefined : swatch}
      {...props}
      EndAdornment={EndAdornment}
      textInputProps={{
        ...textInputProps,
        autoComplete: 'off',
        autoCorrect: false,
        autoCapitalize: 'none',
        placeholder: '#FFFFFF',
        onChangeText: (text) => onChangeText?.(transformInputText(text)),
      }}
    />
  )
}

/** Puts the one "#" in front. Longer texts are no colour, and stay as they are. */
const transformInputText = (text: string) => (text && text.length <= 7 ? `#${text.replace(/[^\da-z]/gi, '')}` : text)
