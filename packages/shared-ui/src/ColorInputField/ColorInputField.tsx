import { isValidHex } from '@habitra/utils'
import { ColorSwatch } from '../ColorPicker'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'

/** For a colour written in hex; shows it beside the text. */
export function ColorInputField({ textInputProps = {}, EndAdornment, ...props }: TextInputFieldProps) {
  const { value, onChangeText } = textInputProps
  const swatch = value && isValidHex(value) && <ColorSwatch color={value} />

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
