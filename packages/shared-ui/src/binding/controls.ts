import type { CheckboxGroupProps, CheckboxProps, CheckedState } from '../Checkbox'
import type { RadioGroupProps } from '../RadioGroup'
import type { StaticTextFieldProps } from '../StaticTextField'
import type { SwitchProps } from '../Switch'
import type { Weekday, WeekdayPickerProps } from '../WeekdayPicker'
import type { FieldBinding, FormFieldBinding } from './fieldBinding'

/** A control's properties without those that its form supplies. */
export type Bound<Props, Supplied extends keyof Props> = FormFieldBinding & Omit<Props, Supplied | 'disabled'>

export type BoundCheckboxProps = Bound<CheckboxProps, 'checked' | 'onChangeChecked'>

export const bindCheckbox = (
  { checkboxProps, ...props }: BoundCheckboxProps,
  { value = false, setValue, touch, error, disabled }: FieldBinding<CheckedState>,
): CheckboxProps => ({
  error,
  ...props,
  disabled,
  checked: value,
  onChangeChecked: setValue,
  checkboxProps: { onBlur: touch, ...checkboxProps },
})

export type BoundCheckboxGroupProps<Value> = Bound<CheckboxGroupProps<Value>, 'value' | 'onChange'>

/** The form keeps the list of what is checked. */
export const bindCheckboxGroup = <Value>(
  { checkboxProps, ...props }: BoundCheckboxGroupProps<Value>,
  { value, setValue, touch, error, disabled }: FieldBinding<Value[]>,
): CheckboxGroupProps<Value> => ({
  error,
  ...props,
  disabled,
  value: value ?? [],
  onChange: setValue,
  checkboxProps: { ...checkboxProps, checkboxProps: { onBlur: touch, ...checkboxProps?.checkboxProps } },
})

export type BoundRadioGroupProps<Value> = Bound<RadioGroupProps<Value>, 'value' | 'onChange'>

export const bindRadioGroup = <Value>(
  { radioProps, ...props }: BoundRadioGroupProps<Value>,
  { value, setValue, touch, error, disabled }: FieldBinding<Value>,
): RadioGroupProps<Value> => ({
  error,
  ...props,
  disabled,
  value,
  onChange: setValue,
  radioProps: { onBlur: touch, ...radioProps },
})

export type BoundSwitchProps = Bound<SwitchProps, 'value' | 'onValueChange'>

export const bindSwitch = (
  props: BoundSwitchProps,
  { value, setValue, touch, error, disabled }: FieldBinding<boolean>,
): SwitchProps => ({ error, onBlur: touch, ...props, disabled, value, onValueChange: setValue })

/** Without a value in the form the slider stands at its lower end, and the form gets none until it is moved. */
export const bindSlider = <Props extends FormFieldBinding & { min?: number }>(
  props: Props,
  { value, setValue, disabled }: FieldBinding<number>,
) => ({ ...props, disabled, value: value ?? props.min ?? 0, onValueChange: setValue })

export type BoundWeekdayPickerProps = FormFieldBinding &
  Pick<WeekdayPickerProps, 'label' | 'required' | 'requiredText' | 'disabledDays'>

export const bindWeekdayPicker = (
  props: BoundWeekdayPickerProps,
  { value, setValue, error, disabled }: FieldBinding<Weekday[]>,
): WeekdayPickerProps => ({ ...props, error, disabled, selected: value ?? [], onChangeSelected: setValue })

/** What it takes to have a value chosen elsewhere, and to store it. */
interface StaticFieldActions<Value> {
  value?: Value
  setValue: (value: unknown) => void
  error?: string
  setError: (error?: string) => void
  touched: boolean
  setTouched: (touched?: boolean) => void
}

export interface BoundStaticTextFieldProps<Value>
  extends FormFieldBinding, Omit<StaticTextFieldProps<Value>, 'value' | 'onPress' | 'disabled'> {
  onPress: (field: StaticFieldActions<Value>) => void
}

/** Shows what the form holds; the resident chooses it elsewhere. */
export const bindStaticTextField = <Value>(
  { onPress, ...props }: BoundStaticTextFieldProps<Value>,
  { value, error, disabled }: FieldBinding<Value>,
  actions: StaticFieldActions<Value>,
): StaticTextFieldProps<Value> => ({
  error,
  onClear: () => actions.setValue(undefined),
  ...props,
  disabled,
  value,
  onPress: () => onPress(actions),
})
