import { useTheme } from '@habitra/tokens'
import { SwitchBase, type SwitchBaseProps } from '../Switch'

/** A switch at the end of a row, in quieter colours. */
export function ListItemSwitch(props: SwitchBaseProps) {
  const { colorByMode } = useTheme()
  const trackColor = { false: colorByMode('gray200', 'gray700'), true: colorByMode('gray800', 'gray400') }
  return <SwitchBase trackColor={trackColor} {...props} />
}
