import { usePickerState } from '@habitra/hooks'
import { CaretUpDownBold } from '@habitra/icons'
import { StaticTextField, type StaticTextFieldProps } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import { SelectDrawer } from './SelectDrawer'

export interface Choice<Value> {
  label: string
  value: Value
}

export interface SelectFieldProps<Value> extends Pick<
  StaticTextFieldProps<string>,
  'assistiveText' | 'required' | 'requiredText' | 'disabled' | 'style' | 'error'
> {
  /** Also the title of the drawer. */
  label: string
  /** Below that title. */
  subheader?: string
  options: readonly Choice<Value>[]
  /** Nothing is selected while no choice has this very value. */
  value?: Value
  onChange?: (value: Value) => void
  /** The drawer was closed without a choice. */
  onPress?: () => void
}

/** One choice out of many, which a drawer lists. */
export function SelectField<Value>({
  label,
  subheader = common.localeStrings.select_one,
  options,
  value,
  onChange,
  onPress,
  ...field
}: SelectFieldProps<Value>) {
  const { visible, onOpen, onClose } = usePickerState(field.disabled)
  const selected = options.findIndex((option) => option.value === value)
  return (
    <>
      <StaticTextField
        {...field}
        label={label}
        value={options[selected]?.label}
        clearable={false}
        EndAdornment={CaretUpDownBold}
        onPress={onOpen}
      />
      <SelectDrawer
        visible={visible}
        title={label}
        subheader={subheader}
        labels={options.map((option) => option.label)}
        selected={selected}
        onSelect={(index) => {
          const choice = options[index]
          if (choice) onChange?.(choice.value)
          onClose()
        }}
        onClose={() => {
          onClose()
          onPress?.()
        }}
      />
    </>
  )
}
