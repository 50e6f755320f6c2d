import type { SelectOption } from '@habitra/hooks'
import { Chip, HStack, useTheme } from '@habitra/shared-ui'
import { ComboBoxField, useComboBoxParts, type ComboBoxFieldProps } from './ComboBoxField'
import { useSelectTexts } from './strings'
import { useMultiSelectReducer } from './useMultiSelectReducer'

export interface MultiSelectFieldProps<Option> extends ComboBoxFieldProps<Option> {
  /** In the order in which they were chosen. */
  value?: readonly Option[]
  onChange: (options: Option[]) => void
}

/** Several choices out of a list that can be searched, shown as chips that can be taken away. */
export function MultiSelectField<Option extends object = SelectOption>({
  value = [],
  onChange,
  ...field
}: MultiSelectFieldProps<Option>) {
  const { colors, spacing } = useTheme()
  const { remove } = useSelectTexts()
  const parts = useComboBoxParts(field)
  const { getOptionLabel } = parts
  const comboBox = useMultiSelectReducer({ ...parts, selectedValue: value, onChange })
  return (
    <ComboBoxField
      {...field}
      parts={parts}
      comboBox={comboBox}
      value={value}
      chosen={value}
      caretColor={colors.gray400}
      transformValue={(chosen = []) => chosen.map(getOptionLabel).join(', ')}
      renderValue={() => (
        <HStack
          wrap
          spacing={spacing.xxs}
          pointerEvents="box-none"
          style={{ flex: 1, paddingTop: spacing.sm, paddingBottom: spacing.xxs }}
        >
          {value.map((option, index) => {
            const label = getOptionLabel(option)
            return (
              <Chip
                key={index}
                removable
                disabled={field.disabled || field.loading}
                aria-label={remove(label)}
                onPress={() => comboBox.onRemove(option)}
                style={{ marginBottom: spacing.xs }}
              >
                {label}
              </Chip>
            )
          })}
        </HStack>
      )}
    />
  )
}
