import { useTheme } from '@habitra/tokens'
import { useId, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { AssistiveText, type AssistiveTextStatus } from '../AssistiveText'
import { ControlHelperText } from './ControlHelperText'
import { ControlRow, type ControlLabel } from './ControlRow'
import { useFieldState, type FieldProps } from './fieldState'

export interface ControlFieldProps extends Omit<FieldProps, 'loading'>, ControlLabel {
  /** The id of the control. */
  name?: string
  /** A hint in a box above the control. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** What a control learns from its field. */
interface ControlState {
  name: string
  labelID: string
  'aria-label'?: string
  'aria-describedby'?: string
  accessibilityHint?: string
  disabled?: boolean
  ariaRequired: boolean
  ariaInvalid: boolean
}

interface Props extends ControlFieldProps {
  onPress: () => void
  children: (control: ControlState) => ReactNode
}

/** Lays a small control out with its label and what there is to say about it. */
export function ControlField({
  name,
  label,
  labelVariation,
  assistiveText,
  assistiveTextStatus,
  testID,
  style,
  onPress,
  children,
  ...field
}: Props) {
  const { colors } = useTheme()
  const ownId = useId()
  const id = name ?? ownId
  const labelID = `${id}Label`
  const helperTextID = `${id}HelperText`
  const { status, isRequired, helperText } = useFieldState(field)
  const isInvalid = status === 'invalid'
  return (
    <View testID={testID} style={style}>
      {assistiveText ? <AssistiveText status={assistiveTextStatus}>{assistiveText}</AssistiveText> : null}
      <ControlRow
        label={label}
        labelVariation={labelVariation}
        labelID={labelID}
        disabled={field.disabled}
        isInvalid={isInvalid}
        onPress={onPress}
      >
        {children({
          name: id,
          labelID,
          'aria-label': (typeof label === 'string' && label) || name,
          'aria-describedby': helperText && helperTextID,
          accessibilityHint: helperText,
          disabled: field.disabled,
          ariaRequired: isRequired,
          ariaInvalid: isInvalid,
        })}
      </ControlRow>
      <ControlHelperText id={helperTextID} color={isInvalid ? colors.inputHelperTextError : undefined}>
        {helperText}
      </ControlHelperText>
    </View>
  )
}
