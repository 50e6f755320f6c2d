import { useTheme } from '@habitra/tokens'
import { hexToRgba } from '@habitra/utils'
import { useId, type ReactNode, type Ref } from 'react'
import {
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type TextInput as NativeTextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { AssistiveText, type AssistiveTextStatus } from '../AssistiveText'
import { LinearGradient } from '../LinearGradient'
import { TextInput } from '../TextInput'
import { Adornment } from './Adornment'
import { AnimatedTextInputFieldLabel, useAnimatedTextInputFieldLabel } from './AnimatedTextInputFieldLabel'
import { TextInputFieldHelperText } from './TextInputFieldHelperText'
import { adornmentInset } from './useTextInputStyles'

export interface TextInputFieldBaseProps {
  ref?: Ref<NativeTextInput>
  label?: string
  helperText?: string
  helperTextColor?: string
  /** A hint in a box above the field. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  loading?: boolean
  error?: boolean
  startAdornment?: ReactNode
  endAdornment?: ReactNode
  textInputProps?: TextInputProps
  inputLabelStyle?: StyleProp<TextStyle>
  isFocused?: boolean
  autocomplete?: boolean
  hasValue?: boolean
  onLabelPress?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** Lays a text field out from what it is given; it decides nothing. */
export function TextInputFieldBase({
  ref,
  label,
  helperText,
  helperTextColor,
  assistiveText,
  assistiveTextStatus,
  loading = false,
  error = false,
  startAdornment,
  endAdornment,
  textInputProps = {},
  inputLabelStyle,
  isFocused = false,
  autocomplete = false,
  hasValue = false,
  onLabelPress,
  testID,
  style,
}: TextInputFieldBaseProps) {
  const { colors, spacing } = useTheme()
  const helperTextId = useId()
  const { labelTopPosition } = useAnimatedTextInputFieldLabel({ isFocused, hasValue, autocomplete })
  const disabled = loading || textInputProps.editable === false
  const inputStyle = StyleSheet.flatten(textInputProps.style)
  const start = loading ? <ActivityIndicator size={24} color={colors.inputAdornmentDisabled} /> : startAdornment

  return (
    <View testID={testID} style={style}>
      {assistiveText ? (
        <AssistiveText status={assistiveTextStatus} style={[styles.hint, { paddingBottom: spacing.sm }]}>
          {assistiveText}
        </AssistiveText>
      ) : null}
      <View>
        {textInputProps.multiline && (
          <TopFade
            color={inputStyle?.backgroundColor}
            left={start ? adornmentInset : spacing.md}
            right={endAdornment ? adornmentInset : spacing.md}
          />
        )}
        <AnimatedTextInputFieldLabel
          labelTopPosition={labelTopPosition}
          isFocused={isFocused}
          hasValue={hasValue}
          onPress={onLabelPress}
          error={error}
          disabled={disabled}
          hasStartAdornment={Boolean(start)}
          labelStyle={inputLabelStyle}
          style={{ right: inputStyle?.paddingRight ?? spacing.md }}
        >
          {label}
        </AnimatedTextInputFieldLabel>
        <TextInput
          ref={ref}
          aria-label={label}
          aria-describedby={helperText ? helperTextId : undefined}
          accessibilityHint={helperText}
          {...textInputProps}
        />
        <Adornment type="start" adornment={start} />
        <Adornment type="end" adornment={endAdornment} />
        <TextInputFieldHelperText id={helperTextId} color={helperTextColor}>
          {helperText}
        </TextInputFieldHelperText>
      </View>
    </View>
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
  hint: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, marginBottom: -4 },
  fade: { position: 'absolute', top: 0, left: 0, width: '100%', padding: 1, zIndex: 1, pointerEvents: 'none' },
})
