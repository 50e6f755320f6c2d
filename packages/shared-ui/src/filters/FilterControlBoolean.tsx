import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { SwitchBase } from '../Switch'
import { Typography } from '../Typography'
import type { BooleanFilterDef, FilterControlProps } from './types'

export function FilterControlBoolean({
  value = false,
  onChange,
  filterDef: { id, label, switchProps },
}: FilterControlProps<boolean, BooleanFilterDef>) {
  const { spacing } = useTheme()
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs, padding: spacing.xs }}>
      <Typography selectable={false} style={{ flexShrink: 1 }}>
        {label}
      </Typography>
      <SwitchBase
        label={label}
        name={id}
        value={value}
        onValueChange={onChange}
        ariaRequired={false}
        ariaInvalid={false}
        {...switchProps}
      />
    </View>
  )
}
