import { useTheme } from '@habitra/tokens'
import type { CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import type { PickerWheelComponent } from './types'

export const PickerWheel: PickerWheelComponent = ({ options, value, onValueChange, style, ...props }) => {
  const { colors, fonts, rounding, spacing } = useTheme()
  const look = {
    width: '100%',
    height: 48,
    paddingInline: spacing.sm,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: colors.strokeLow,
    borderRadius: rounding.md,
    backgroundColor: colors.backgroundRaised,
    color: colors.textTitle,
    fontSize: 16,
  }
  const index = options.findIndex((option) => String(option.value) === String(value ?? ''))
  return (
    <select
      {...props}
      value={index}
      onChange={({ target }) => {
        const chosen = options[Number(target.value)]
        if (chosen) onValueChange?.(chosen.value, Number(target.value))
      }}
      style={StyleSheet.flatten([look, fonts.regular, style]) as CSSProperties}
    >
      {/* Else the browser shows the first option as chosen. */}
      {index < 0 && <option value={-1} hidden />}
      {options.map(({ label }, place) => (
        <option key={place} value={place}>
          {label}
        </option>
      ))}
    </select>
  )
}
