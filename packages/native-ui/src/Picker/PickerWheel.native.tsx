import { Picker } from '@react-native-picker/picker'
import { useTheme } from '@habitra/tokens'
import type { PickerWheelComponent } from './types'

/** The system's picker finds the chosen item only among values of the same type, so that all are texts here. */
export const PickerWheel: PickerWheelComponent = ({ options, value, onValueChange, 'aria-label': label, style }) => {
  const { colors } = useTheme()
  return (
    <Picker
      // eslint-disable-next-line no-restricted-syntax -- The system's picker knows only the older name.
      accessibilityLabel={label}
      selectedValue={String(value ?? '')}
      onValueChange={(_text, index) => {
        const chosen = options[index]
        if (chosen) onValueChange?.(chosen.value, index)
      }}
      dropdownIconColor={colors.iconTier1}
      style={[{ color: colors.textTitle }, style]}
    >
      {options.map((option, index) => (
        <Picker.Item key={index} label={option.label} value={String(option.value)} color={colors.textTitle} />
      ))}
    </Picker>
  )
}
