import { useTheme } from '@habitra/tokens'
import { hexToRgba, isLightColor } from '@habitra/utils'

/** How a field takes the time: typed, or picked on the dial. */
export const inputTypes = { keyboard: 'keyboard', picker: 'picker' } as const
type InputType = keyof typeof inputTypes

/** The other way, to which a field's button leads. */
export const reverseInputTypes = { keyboard: 'picker', picker: 'keyboard' } as const satisfies Record<
  InputType,
  InputType
>

export const inputTypeIcons = {
  keyboard: 'keyboard-outline',
  picker: 'clock-outline',
} as const satisfies Record<InputType, string>

/** Without a second half of the day in its figures, 15 is a 3; midnight stays 0. */
export const toHourInputFormat = (hours: number, is24Hour: boolean) => (is24Hour || hours <= 12 ? hours : hours - 12)

/** An hour typed in the afternoon stays there. Noon typed then gives 24: the dial keeps to its half by itself. */
export const toHourOutputFormat = (hours: number, previousHours: number, is24Hour: boolean) =>
  !is24Hour && previousHours > 12 && hours <= 12 ? hours + 12 : hours

/**
 * Of a field for the hour or the minutes; highlighted, it is the one that the dial sets. In the app's own theme such a
 * text has the colour of its background, as on the switch below: it can't be read on it.
 */
export function useInputColors(highlighted: boolean) {
  const { colors, isLightMode } = useTheme()
  return {
    backgroundColor: highlighted ? colors.primary : colors.backgroundRaised,
    color: highlighted && isLightMode ? colors.primary : colors.textTitle,
  }
}

/** Of a button for one half of the day. */
export function useSwitchColors(highlighted: boolean) {
  const { colors, isLightMode } = useTheme()
  const plainBackground = isLightMode ? colors.backgroundRaised : hexToRgba(colors.black, 0.6)
  return {
    backgroundColor: highlighted ? colors.primary : plainBackground,
    color: highlighted && isLightMode ? colors.primary : colors.skeletonPrimary,
  }
}

export function useHeaderBackgroundColor() {
  const { colors, isLightMode } = useTheme()
  return isLightMode ? colors.primary : colors.backgroundRaised
}

export const useHeaderColorIsLight = () => isLightColor(useHeaderBackgroundColor())

export function useHeaderTextColor() {
  const { colors } = useTheme()
  return useHeaderColorIsLight() ? colors.black : colors.white
}
