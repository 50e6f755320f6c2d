import { useMergedRef } from '@habitra/hooks'
import { isTruthy } from '@habitra/utils'
import { useRef, type ReactNode, type Ref } from 'react'
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native'
import type { AssistiveTextStatus } from '../AssistiveText'
import { getFieldAria, useFieldState, type FieldProps } from '../field/fieldState'
import { useTextInputAdornment, type AdornmentComponent } from '../field/useTextInputAdornment'
import { useTextInputStyles } from '../field/useTextInputStyles'
import { TextInputFieldBase } from './TextInputFieldBase'
import { useTextInputEvents } from './useTextInputEvents'

export interface TextInputFieldProps extends FieldProps {
  /** Reaches the text input. */
  ref?: Ref<TextInput>
  label?: string
  /** A hint in a box above the field. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  /** The value, its changes and whatever else the phone's text input takes. */
  textInputProps?: TextInputProps
  StartAdornment?: AdornmentComponent
  EndAdornment?: AdornmentComponent
  /** A ready view at the end, for what isn't drawn like an icon. */
  endAdornment?: ReactNode
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** The kit's text field: its label rises out of the box when there is something to read in it. */
export function TextInputField({
  ref,
  label,
  assistiveText,
  assistiveTextStatus,
  textInputProps = {},
  StartAdornment,
  EndAdornment,
  endAdornment: endView,
  testID,
  style,
  ...field
}: TextInputFieldProps) {
  const textInputRef = useRef<TextInput>(null)
  const { disabled, loading, error } = field
  const { value, onChangeText, placeholder } = textInputProps
  const hasValue = isTruthy(value)
  const state = useFieldState(field)

  const { startAdornment, endAdornment, endInset, clearAdornmentRef } = useTextInputAdornment({
    textInputRef,
    hasValue,
    disabled,
    error,
    onClearInput: () => onChangeText?.(''),
    StartAdornment,
    EndAdornment,
    endAdornment: endView,
  })
  const { isFocused, autocomplete, onFocus, onBlur, onLabelPress } = useTextInputEvents({
    textInputRef,
    clearAdornmentRef,
    textInputProps,
    disabled,
  })
  const { containerStyle, labelStyle, placeholderTextColor, helperText, helperTextColor } = useTextInputStyles({
    ...field,
    startAdornment: startAdornment ?? loading,
    endAdornment,
    endInset,
    isFocused,
  })

  return (
    <TextInputFieldBase
      ref={useMergedRef(textInputRef, ref)}
      label={label}
      assistiveText={assistiveText}
      assistiveTextStatus={assistiveTextStatus}
      loading={loading}
      startAdornment={startAdornment}
      endAdornment={endAdornment}
      inputLabelStyle={labelStyle}
      helperText={helperText}
      helperTextColor={helperTextColor}
      isFocused={isFocused}
      autocomplete={autocomplete}
      hasValue={hasValue}
      onLabelPress={onLabelPress}
      testID={testID}
      style={style}
      textInputProps={{
        ...getFieldAria(state, isFocused),
        ...textInputProps,
        editable: !disabled && !loading,
        placeholder: isFocused && !hasValue ? placeholder : undefined,
        placeholderTextColor,
        value: value ?? '',
        style: [containerStyle, textInputProps.style],
        onFocus,
        onBlur,
      }}
    />
  )
}
