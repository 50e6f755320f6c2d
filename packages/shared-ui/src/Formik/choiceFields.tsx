/*
 * Connects the controls for choosing to formik. Each component gets a binding from
 * `useFormikFieldBinding`, and for all but the button group a `bind…` function turns it into the
 * control's props. What differs is `firstChange`: with "touches" the first choice counts as having
 * visited the field, so its error needn't wait for a blur.
 */
import {
  bindCheckbox,
  bindCheckboxGroup,
  bindRadioGroup,
  bindSlider,
  bindSwitch,
  bindWeekdayPicker,
  type Bound,
  type BoundCheckboxGroupProps,
  type BoundCheckboxProps,
  type BoundRadioGroupProps,
  type BoundSwitchProps,
  type BoundWeekdayPickerProps,
  type FormFieldBinding,
} from '../binding'
import { ButtonGroup, type ButtonGroupProps } from '../ButtonGroup'
import { Checkbox, CheckboxGroup, type CheckedState } from '../Checkbox'
import { RadioGroup } from '../RadioGroup'
import { Slider, type SliderProps } from '../Slider'
import { Switch } from '../Switch'
import { WeekdayPicker, type Weekday } from '../WeekdayPicker'
import { useFormikFieldBinding } from './useFormikFieldBinding'

/** Shows no error: a schema that asks for a choice needs a text beside the group. */
export function FormikButtonGroup<Value>(props: Bound<ButtonGroupProps<Value>, 'value' | 'onChangeValue'>) {
  // These stand after the caller's props, so the value and the disabled state come from the
  // binding.
  const { value, setValue, disabled } = useFormikFieldBinding<Value>(props)
  return <ButtonGroup {...props} disabled={disabled} value={value} onChangeValue={setValue} />
}

/**
 * If the schema demands a tick, ticking and unticking the box shows the error at the second press.
 */
export const FormikCheckbox = (props: BoundCheckboxProps) => (
  <Checkbox {...bindCheckbox(props, useFormikFieldBinding<CheckedState>(props, { firstChange: 'touches' }))} />
)

/**
 * With a limit of one, ticking a second box shows the error right away.
 */
export const FormikCheckboxGroup = <Value,>(props: BoundCheckboxGroupProps<Value>) => (
  <CheckboxGroup {...bindCheckboxGroup(props, useFormikFieldBinding<Value[]>(props, { firstChange: 'touches' }))} />
)

/**
 * A press stores and checks the value but doesn't touch the field; the error waits until a button
 * is left.
 */
export const FormikRadioGroup = <Value,>(props: BoundRadioGroupProps<Value>) => (
  <RadioGroup {...bindRadioGroup(props, useFormikFieldBinding<Value>(props))} />
)

/**
 * The only props of the slider that a caller may set beside those of the binding.
 */
type FormikSliderProps = FormFieldBinding &
  Pick<
    SliderProps,
    'formatValue' | 'startAdornment' | 'endAdornment' | 'assistiveText' | 'step' | 'min' | 'max' | 'testID'
  >

export const FormikSlider = (props: FormikSliderProps) => (
  <Slider {...bindSlider(props, useFormikFieldBinding<number>(props))} />
)

export const FormikSwitch = (props: BoundSwitchProps) => (
  <Switch {...bindSwitch(props, useFormikFieldBinding<boolean>(props))} />
)

/**
 * The value is the whole array of chosen days, and the first pick touches the field.
 */
export const FormikWeekdayPicker = (props: BoundWeekdayPickerProps) => (
  <WeekdayPicker {...bindWeekdayPicker(props, useFormikFieldBinding<Weekday[]>(props, { firstChange: 'touches' }))} />
)
