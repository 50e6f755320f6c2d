import { SliderBase, useTheme } from '@habitra/native-ui'
import { SliderA11yWrapper } from './SliderA11yWrapper'
import { localeStrings } from './strings'
import type { LevelSliderProps } from './types'

/** The level of a dimmer or of shades, in whole per cent. */
export function DeviceCardSlider({ style, ...props }: LevelSliderProps) {
  const { spacing } = useTheme()
  const {
    value = 0,
    minimumValue,
    maximumValue,
    step,
    disabled,
    onSlidingLevelChange,
    onValueChange,
    setActive,
  } = props
  const margins = { marginHorizontal: spacing.md, marginTop: spacing.md, marginBottom: spacing.xxl }
  return (
    <SliderA11yWrapper {...props} style={[margins, style]}>
      <SliderBase
        look="channel"
        aria-label={props['aria-label']}
        aria-valuetext={localeStrings.formatString(localeStrings.percent, value)}
        value={value}
        min={minimumValue}
        max={maximumValue}
        step={step}
        disabled={disabled}
        onValueChange={onSlidingLevelChange}
        onSlidingComplete={onValueChange}
        setActive={setActive}
      />
    </SliderA11yWrapper>
  )
}
