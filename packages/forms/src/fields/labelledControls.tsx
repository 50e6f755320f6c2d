import {
  CheckboxGroupBase as SharedCheckboxGroupBase,
  CheckboxGroup as SharedCheckboxGroup,
  CheckboxLabel as SharedCheckboxLabel,
  Checkbox as SharedCheckbox,
  FileUploadField as SharedFileUploadField,
  ImageUploadField as SharedImageUploadField,
  RadioGroup as SharedRadioGroup,
  RadioGroupBase as SharedRadioGroupBase,
  Switch as SharedSwitch,
  type CheckboxGroupBaseProps,
  type CheckboxGroupProps,
  type CheckboxProps,
  type FileUploadFieldProps,
  type ImageUploadFieldProps,
  type RadioGroupBaseProps,
  type RadioGroupProps,
  type SwitchProps,
  type TypographyProps,
} from '@habitra/shared-ui'

/** Forms have many labels; theirs are lighter than those of other screens. */
const labelVariation = 'regular.caption.large'

export const CheckboxLabel = (props: TypographyProps) => <SharedCheckboxLabel variation={labelVariation} {...props} />

export const Checkbox = (props: CheckboxProps) => <SharedCheckbox labelVariation={labelVariation} {...props} />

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

export const FileUploadField = (props: FileUploadFieldProps) => (
  <SharedFileUploadField labelVariation={labelVariation} {...props} />
)

export const ImageUploadField = (props: ImageUploadFieldProps) => (
  <SharedImageUploadField labelVariation={labelVariation} {...props} />
)

/** In lists, too, it begins where the other fields do. */
export const Switch = ({ style, ...props }: SwitchProps) => (
  <SharedSwitch labelVariation={labelVariation} {...props} style={[{ alignItems: 'stretch' }, style]} />
)
