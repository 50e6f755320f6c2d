import { useTheme } from '@habitra/tokens'
import { ControlField, type ControlFieldProps } from '../field/ControlField'
import { SwitchBase, type SwitchBaseProps } from './SwitchBase'

export interface SwitchProps
  extends ControlFieldProps, Pick<SwitchBaseProps, 'value' | 'onValueChange' | 'onBlur' | 'trackColor'> {
  /** At the end of its row, in the colours that switches have in lists. */
  isListItem?: boolean
}

/** A switch with its label. */
export function Switch({
  value = false,
  onValueChange,
  onBlur,
  trackColor,
  isListItem = false,
  style,
  ...field
}: SwitchProps) {
  const { colorByMode } = useTheme()
  const listColors = { false: colorByMode('gray100', 'gray700'), true: colorByMode('gray800', 'gray400') }
  return (
    <ControlField
      {...field}
      style={[isListItem && { alignItems: 'flex-end' }, style]}
      onPress={() => onValueChange?.(!value)}
    >
      {(control) => (
        <SwitchBase
          {...control}
          value={value}
          onValueChange={onValueChange}
          onBlur={onBlur}
          trackColor={isListItem ? { ...listColors, ...trackColor } : trackColor}
        />
      )}
    </ControlField>
  )
}
