import { useTheme } from '@habitra/tokens'
import { hexToRgba } from '@habitra/utils'
import { createContext, useContext, type Ref } from 'react'
import {
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type TextInput as NativeTextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native'
import { FieldBox, type FieldBoxProps, type FieldNaming } from '../field/FieldBox'
import { adornmentInset } from '../field/useTextInputStyles'
import { LinearGradient } from '../LinearGradient'
import { TextInput } from '../TextInput'

interface TextInputFieldBaseProps extends Omit<
  FieldBoxProps,
  'labelStyle' | 'labelLine' | 'restingLabelLines' | 'disabled'
> {
  ref?: Ref<NativeTextInput>
  textInputProps?: TextInputProps
  inputLabelStyle?: StyleProp<TextStyle>
}

/** Takes each letter past the box, which is drawn again only when something around the text changes. */
const InputContext = createContext<TextInputProps & { ref?: Ref<NativeTextInput> }>({})

const BoxedInput = (naming: FieldNaming) => <TextInput {...naming} {...useContext(InputContext)} />

/** Lays a text field out from what it is given; it decides nothing. */
export function TextInputFieldBase({ ref, textInputProps = {}, inputLabelStyle, ...field }: TextInputFieldBaseProps) {
  const { spacing } = useTheme()
  const { multiline, editable } = textInputProps
  const { backgroundColor, paddingRight } = StyleSheet.flatten(textInputProps.style) ?? {}
  const left = field.loading || field.startAdornment ? adornmentInset : spacing.md
  const right = field.endAdornment ? adornmentInset : spacing.md

  return (
    <InputContext value={{ ref, ...textInputProps }}>
      <FieldBox
        {...field}
        labelStyle={inputLabelStyle}
        labelLine={{ right: paddingRight ?? spacing.md }}
        restingLabelLines={multiline ? 2 : 1}
        disabled={editable === false}
      >
        {(naming) => (
          <>
            <BoxedInput {...naming} />
            {multiline && <TopFade color={backgroundColor} left={left} right={right} />}
          </>
        )}
      </FieldBox>
    </InputContext>
  )
}

interface TopFadeProps {
  color?: ColorValue
  left: number
  right: number
}

/** Lines that scroll up below the raised label fade out. */
function TopFade({ color, left, right }: TopFadeProps) {
  const { colors } = useTheme()
  const background = typeof color === 'string' ? color : colors.inputBackground
  return (
    <View style={styles.fade}>
      <LinearGradient
        colors={[background, background, hexToRgba(background, 0)]}
        locations={[0, 0.5, 1]}
        style={{ height: 34, marginLeft: left, marginRight: right }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // Above the text by its place in the row, below the label, which stands higher.
  fade: { position: 'absolute', top: 0, left: 0, width: '100%', padding: 1, pointerEvents: 'none' },
})
