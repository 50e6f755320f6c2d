import type { SelectOption } from '@habitra/hooks'
import { useTheme } from '@habitra/shared-ui'
import { ComboBoxField, useComboBoxParts, type ComboBoxFieldProps } from './ComboBoxField'
import { useSelectReducer } from './useSelectReducer'

export interface SelectFieldProps<Option> extends ComboBoxFieldProps<Option> {
  value?: Option
  /** Gets nothing when the choice is taken back. */
  onChange: (option?: Option) => void
  clearable?: boolean
}

/** One choice out of a list that can be searched. */
export function SelectField<Option extends object = SelectOption>({
  value,
  onChange,
  closeOnChange = true,
  ...field
}: SelectFieldProps<Option>) {
  const { colors } = useTheme()
  const parts = useComboBoxParts({ ...field, closeOnChange })
  const comboBox = useSelectReducer({ ...parts, selectedValue: value, onChange })
  return (
    <ComboBoxField
      {...field}
      parts={parts}
      comboBox={comboBox}
      value={comboBox.displayValue ?? ''}
      chosen={comboBox.selectedlistBoxValue}
      caretColor={colors.inputAdornment}
    />
  )
}
