import { useTheme } from '@habitra/tokens'

/** Of a card that can't be chosen; which one was chosen before still shows. */
export function useDisabledCardLook(selected: boolean) {
  const { colorByMode } = useTheme()
  const border = colorByMode('gray400', 'gray600')
  return selected
    ? { border, background: border, text: colorByMode('gray600', 'gray700') }
    : { border, background: colorByMode('gray200', 'gray700'), text: border }
}
