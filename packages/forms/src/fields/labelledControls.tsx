/*
 * Hands the shared checkboxes, radio groups and switch on with the label variation of forms as
 * their default. The variation stands before the spread props, so a caller who passes one of their
 * own overrides it.
 */
import {
  CheckboxGroupBase as SharedCheckboxGroupBase,
  CheckboxGroup as SharedCheckboxGroup,
  CheckboxLabel as SharedCheckboxLabel,
  Checkbox as SharedCheckbox,
  RadioGroup as SharedRadioGroup,
  RadioGroupBase as SharedRadioGroupBase,
  Switch as SharedSwitch,
  type CheckboxGroupBaseProps,
  type CheckboxGroupProps,
  type CheckboxProps,
  type RadioGroupBaseProps,
  type RadioGroupProps,
  type SwitchProps,
  type TypographyProps,
} from '@habitra/shared-ui'
import { labelVariation } from './labelVariation'

/**
 * The label is itself the text, so the prop is called `variation` here and not `labelVariation`.
 */
export const CheckboxLabel = (props: TypographyProps) => <SharedCheckboxLabel variation={labelVariation} {...props} />

export const Checkbox = (props: CheckboxProps) => <SharedCheckbox labelVariation={labelVariation} {...props} />

/**
 * The comma in `<Value,>` tells the parser of TSX that a type parameter follows and not a tag.
 * Passing `Value` on keeps the caller's type for the options.
 */
export const CheckboxGroup = <Value,>(props: CheckboxGroupProps<Value>) => (
  <SharedCheckboxGroup labelVariation={labelVariation} {...props} />
)

export const CheckboxGroupBase = <Value,>(props: CheckboxGroupBaseProps<Value>) => (
  <SharedCheckboxGroupBase labelVariation={labelVariation} {...props} />
)

export const RadioGroup = <Value,>(props: RadioGroupProps<Value>) => (
  <SharedRadioGroup labelVariation={labelVariation} {...props} />
)

export const RadioGroupBase = <Value,>(props: RadioGroupBaseProps<Value>) => (
  <SharedRadioGroupBase labelVariation={labelVariation} {...props} />
)

/** In lists, too, it begins where the other fields do. */
export const Switch = ({ style, ...props }: SwitchProps) => (
  <SharedSwitch labelVariation={labelVariation} {...props} style={[{ alignItems: 'stretch' }, style]} />
)
