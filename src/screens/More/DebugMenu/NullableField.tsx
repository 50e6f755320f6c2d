/*
 * Wraps the control of one option with a "default" checkbox, where null in the form stands for the
 * default. Unticking writes the start value and brings up the control; ticking writes null again,
 * which drops what was entered.
 */
import { Checkbox, useFieldValue, useIsFormSubmitting, useSetFieldValue } from '@habitra/forms'
import { HStack, Typography } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { OptionKey } from './keychainOptions'

interface NullableFieldProps {
  name: OptionKey
  platform?: string
  start: string
  /** Draws the control. */
  children: (label: string) => ReactNode
}

/** An option that is left to the store until "default" is unticked. */
export function NullableField({ name, platform, start, children }: NullableFieldProps) {
  // Derived from the form instead of kept as state, so the two can't disagree. An emptied text
  // field holds '', not null, and therefore still counts as set.
  const isDefault = useFieldValue(name) === null
  const setValue = useSetFieldValue(name)
  const disabled = useIsFormSubmitting()
  const label = platform ? `${name} (${platform})` : name
  return (
    <HStack align={isDefault ? 'center' : 'start'} role="group" aria-label={label}>
      <View style={{ flex: 1 }}>
        {isDefault ? <Typography color="mutedTextGrayscale">{label}</Typography> : children(label)}
      </View>
      <View style={{ width: 100, paddingLeft: 8 }}>
        <Checkbox
          name={`${name}-default`}
          label="default"
          checked={isDefault}
          disabled={disabled}
          onChangeChecked={() => setValue(isDefault ? start : null)}
        />
      </View>
    </HStack>
  )
}
