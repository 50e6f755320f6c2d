import { useTheme } from '@habitra/native-ui'

/** Of the boxes that stand above the settings which they explain. */
export function useSettingsAssistiveTextStyle() {
  const { colorByMode, rounding } = useTheme()
  const { lg, sm } = rounding
  return {
    assistiveTextStyle: {
      borderTopLeftRadius: lg,
      borderTopRightRadius: lg,
      borderBottomLeftRadius: sm,
      borderBottomRightRadius: sm,
      backgroundColor: colorByMode('gray100', 'gray800'),
    },
  }
}
