import { Typography, useRadioKeys, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { ChoiceRow } from '../../components/FormFields'

interface Choice<Value> {
  value: Value
  title: string
  /** What the choice means, below its title. */
  explanation?: string
  /** For screen readers, where the title doesn't say enough. */
  label?: string
}

interface ChoiceRowsProps<Value> {
  /** What is chosen here. */
  label: string
  choices: readonly Choice<Value>[]
  value: Value | undefined
  onChange: (value: Value) => void
  disabled?: boolean
}

/** Rows of which one is chosen. */
export function ChoiceRows<Value extends string>({
  label,
  choices,
  value,
  onChange,
  disabled,
}: ChoiceRowsProps<Value>) {
  const { colorByMode, spacing } = useTheme()
  const selected = choices.findIndex((choice) => choice.value === value)
  const { groupRef, getTabIndex } = useRadioKeys({ start: Math.max(selected, 0) })
  return (
    <View ref={groupRef} role="radiogroup" aria-label={label} style={{ gap: spacing.xxs }}>
      {choices.map(({ value: own, title, explanation, label = title }, index) => (
        <ChoiceRow
          key={own}
          label={label}
          selected={index === selected}
          disabled={disabled}
          tabIndex={getTabIndex(index)}
          onSelect={() => {
            if (own !== value) onChange(own)
          }}
        >
          <View
            style={{
              flex: 1,
              justifyContent: 'center',
              minHeight: 56,
              paddingVertical: spacing.xs,
              paddingRight: spacing.xs,
            }}
          >
            <Typography weight="regular">{title}</Typography>
            {explanation && (
              <Typography variation="regular.body.medium" style={{ color: colorByMode('gray600', 'gray100') }}>
                {explanation}
              </Typography>
            )}
          </View>
        </ChoiceRow>
      ))}
    </View>
  )
}
