import { useTheme, type TextVariation } from '@habitra/tokens'
import { useId, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { AssistiveText, type AssistiveTextStatus } from '../AssistiveText'
import { ControlHelperText } from '../field/ControlHelperText'
import { ControlRow } from '../field/ControlRow'
import { InputLabel } from '../InputLabel'
import { CheckboxBase, type CheckboxBaseProps } from './CheckboxBase'

export interface CheckboxGroupItem<Value> {
  /** A text, or a view that is drawn as it is. */
  label: ReactNode
  value: Value
}

export interface CheckboxGroupBaseProps<Value> {
  name?: string
  label?: string
  labelVariation?: TextVariation
  items: readonly CheckboxGroupItem<Value>[]
  /** What is checked. */
  value?: readonly Value[]
  onChange?: (value: Value[]) => void
  /** A hint in a box above the group. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  helperText?: string
  helperTextColor?: string
  ariaRequired?: boolean
  ariaInvalid?: boolean
  disabled?: boolean
  /** Laid over what the group tells every box. */
  checkboxProps?: Partial<CheckboxBaseProps>
  testID?: string
  style?: StyleProp<ViewStyle>
}

const toggleItem = <Value,>(item: Value, value: readonly Value[] = []) =>
  value.includes(item) ? value.filter((checked) => checked !== item) : [...value, item]

export function CheckboxGroupBase<Value>({
  name,
  label,
  labelVariation,
  items,
  value,
  onChange,
  assistiveText,
  assistiveTextStatus,
  helperText,
  helperTextColor,
  ariaRequired,
  ariaInvalid,
  disabled,
  checkboxProps,
  testID,
  style,
}: CheckboxGroupBaseProps<Value>) {
  const { spacing } = useTheme()
  const ownId = useId()
  const id = name ?? ownId
  return (
    <>
      {assistiveText ? (
        <AssistiveText status={assistiveTextStatus} style={{ marginBottom: spacing.xs }}>
          {assistiveText}
        </AssistiveText>
      ) : null}
      <View
        id={`${id}-group`}
        role="group"
        aria-label={label}
        aria-describedby={helperText && `${id}HelperText`}
        testID={testID}
        style={style}
      >
        {label ? <InputLabel style={{ marginBottom: spacing.xxs }}>{label}</InputLabel> : null}
        {items.map((item, index) => {
          const box = `checkbox-item-${id}-${String(item.value)}`
          const toggle = () => onChange?.(toggleItem(item.value, value))
          return (
            <ControlRow
              key={index}
              label={item.label}
              labelVariation={labelVariation}
              labelID={`${box}Label`}
              disabled={disabled}
              isInvalid={ariaInvalid}
              onPress={toggle}
            >
              <CheckboxBase
                name={box}
                aria-label={typeof item.label === 'string' ? item.label : undefined}
                checked={value?.includes(item.value) ?? false}
                onChangeChecked={toggle}
                disabled={disabled}
                ariaRequired={ariaRequired}
                ariaInvalid={ariaInvalid}
                {...checkboxProps}
              />
            </ControlRow>
          )
        })}
        <ControlHelperText id={`${id}HelperText`} color={helperTextColor}>
          {helperText}
        </ControlHelperText>
      </View>
    </>
  )
}
