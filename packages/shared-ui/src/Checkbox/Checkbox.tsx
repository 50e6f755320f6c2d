import { useId, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { AssistiveText, type AssistiveTextStatus } from '../AssistiveText'
import { ControlHelperText } from '../field/ControlHelperText'
import { ControlRow, type ControlLabel } from '../field/ControlRow'
import { getFieldState, type FieldProps } from '../field/fieldState'
import { CheckboxBase, toggled, type CheckboxBaseProps } from './CheckboxBase'

export interface CheckboxProps
  extends
    Omit<FieldProps, 'loading'>,
    ControlLabel,
    Omit<CheckboxBaseProps, 'disabled' | 'ariaRequired' | 'ariaInvalid' | 'labelID' | 'testID' | 'style'> {
  /** A hint in a box above the checkbox. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** A checkbox with its label and what there is to say about it. */
export function Checkbox({
  name,
  label,
  labelVariation,
  assistiveText,
  assistiveTextStatus,
  required,
  requiredText,
  disabled,
  error,
  testID,
  style,
  ...box
}: CheckboxProps) {
  const ownId = useId()
  const id = name ?? ownId
  const state = getFieldState({ required, requiredText, disabled, error })
  const isInvalid = state.status === 'invalid'
  return (
    <View testID={testID} style={style}>
      {assistiveText ? <AssistiveText status={assistiveTextStatus}>{assistiveText}</AssistiveText> : null}
      <ControlRow
        label={label}
        labelVariation={labelVariation}
        labelID={`${id}Label`}
        disabled={disabled}
        isInvalid={isInvalid}
        onPress={() => box.onChangeChecked?.(toggled(box.checked))}
      >
        <CheckboxBase
          aria-label={typeof label === 'string' ? label : undefined}
          {...box}
          name={id}
          disabled={disabled}
          ariaRequired={state.isRequired}
          ariaInvalid={isInvalid}
        />
      </ControlRow>
      <ControlHelperText state={state} />
    </View>
  )
}
