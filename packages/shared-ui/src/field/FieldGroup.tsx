import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { AssistiveText, type AssistiveTextStatus } from '../AssistiveText'
import { ControlHelperText } from './ControlHelperText'
import { InputLabel } from './InputLabel'

export interface FieldGroupProps {
  /** Names the group for screen readers, too. */
  label?: string
  /** The group's name where no label is drawn. */
  'aria-label'?: string
  /** A hint in a box: above checkboxes, between the label of radio buttons and these. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  helperText?: string
  helperTextColor?: string
  testID?: string
  style?: StyleProp<ViewStyle>
}

interface Props extends FieldGroupProps {
  id: string
  role?: 'group' | 'radiogroup'
  /** Of a radio group. Checkboxes say it each for itself. */
  'aria-required'?: boolean
  'aria-invalid'?: boolean
  /** Colours the label. */
  labelState?: { error?: boolean; disabled?: boolean }
  labelStyle?: StyleProp<TextStyle>
  children: ReactNode
}

/** All that stands around several small controls which make one field. It decides nothing. */
export function FieldGroup({
  id,
  role = 'group',
  label,
  'aria-label': name = label,
  labelState,
  labelStyle,
  assistiveText,
  assistiveTextStatus,
  helperText,
  helperTextColor,
  children,
  ...props
}: Props) {
  const { spacing } = useTheme()
  const helperTextID = `${id}HelperText`
  const hint = assistiveText ? (
    <AssistiveText status={assistiveTextStatus} style={{ marginBottom: spacing.xs }}>
      {assistiveText}
    </AssistiveText>
  ) : null
  return (
    <>
      {role === 'group' && hint}
      <View
        {...props}
        id={id}
        role={role}
        aria-label={name}
        aria-describedby={helperText && helperTextID}
        aria-disabled={labelState?.disabled}
      >
        {label ? (
          <InputLabel {...labelState} style={[{ marginBottom: spacing.xxs }, labelStyle]}>
            {label}
          </InputLabel>
        ) : null}
        {role === 'radiogroup' && hint}
        {children}
        <ControlHelperText id={helperTextID} color={helperTextColor}>
          {helperText}
        </ControlHelperText>
      </View>
    </>
  )
}
