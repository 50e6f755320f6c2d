import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useSliderLook } from './looks'

interface SliderHandleProps {
  /** From 0 to 1. */
  percent: number
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** Laid over `style`. */
  handleStyle?: StyleProp<ViewStyle>
}

const diameter = 24

/** The knob, its middle on the value; touches go through it to the track. */
export function SliderHandle({ percent, disabled, style, handleStyle }: SliderHandleProps) {
  const { shadows } = useTheme()
  const { look, height, handleColor } = useSliderLook(disabled)
  return (
    <View
      style={[
        {
          position: 'absolute',
          top: (height - diameter) / 2,
          left: `${percent * 100}%`,
          width: diameter,
          height: diameter,
          marginLeft: -diameter / 2,
          borderRadius: diameter / 2,
          backgroundColor: handleColor,
          pointerEvents: 'none',
        },
        look === 'line' ? raised : shadows.xxs,
        style,
        handleStyle,
      ]}
    />
  )
}

/** A white knob needs an edge of its own on a white page. */
const raised: ViewStyle = {
  borderWidth: 0.5,
  borderColor: 'rgba(0, 0, 0, .08)',
  shadowColor: 'rgb(45, 50, 57)',
  shadowOffset: { width: 0, height: 4 },
  shadowOpacity: 0.2,
  shadowRadius: 8,
  elevation: 4,
}
