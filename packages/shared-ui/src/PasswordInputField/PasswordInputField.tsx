import { NotVisible, Visible } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useMergedRef } from '@habitra/hooks'
import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { AdornmentButton } from '../field/AdornmentButton'
import { useKitTexts } from '../kitTexts'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'

export interface PasswordInputFieldProps extends Omit<TextInputFieldProps, 'endAdornment'> {
  accessibilityLabelShow?: string
  accessibilityLabelHide?: string
}

export function PasswordInputField({
  ref,
  accessibilityLabelShow,
  accessibilityLabelHide,
  textInputProps,
  ...props
}: PasswordInputFieldProps) {
  const { colors } = useTheme()
  const { showPassword, hidePassword } = useKitTexts()
  const textInputRef = useRef<TextInput>(null)
  const [isVisible, setVisible] = useState(false)
  const Icon = isVisible ? Visible : NotVisible

  const toggle = () => {
    setVisible(!isVisible)
    textInputRef.current?.focus()
  }

  return (
    <TextInputField
      {...props}
      ref={useMergedRef(textInputRef, ref)}
      endAdornment={
        <AdornmentButton
          aria-label={isVisible ? (accessibilityLabelHide ?? hidePassword) : (accessibilityLabelShow ?? showPassword)}
          onPress={toggle}
        >
          <Icon size={24} color={colors.inputAdornment} />
        </AdornmentButton>
      }
      textInputProps={{
        // While the password can be read, the keyboard would else correct it.
        autoCapitalize: 'none',
        autoCorrect: false,
        ...textInputProps,
        keyboardType: 'default',
        secureTextEntry: !isVisible,
      }}
    />
  )
}
