import { plainText, Typography, useTheme } from '@habitra/native-ui'
import type { IconComponent } from '@habitra/icons'
import { useEffect } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'

interface LabelSwitchProps {
  /** Whether the right side is chosen. */
  value?: boolean
  labelLeft: string
  labelRight: string
  icons?: Record<'Left' | 'Right', IconComponent>
  size?: 'small' | 'medium' | 'large'
  disabled?: boolean
  trackColor?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

const sizes = {
  small: { track: 28, thumb: 24, inset: 2, icon: 16 },
  medium: { track: 40, thumb: 32, inset: 4, icon: 20 },
  large: { track: 56, thumb: 44, inset: 6, icon: 20 },
}

/** Two words with a thumb on the one that counts. It takes no press: whoever holds it is the switch, and names it. */
export function LabelSwitch({
  value = false,
  labelLeft,
  labelRight,
  icons,
  size = 'medium',
  disabled = false,
  trackColor,
  style,
  testID,
}: LabelSwitchProps) {
  const { colors, colorByMode, isDarkMode } = useTheme()
  const { track, thumb, inset, icon } = sizes[size]
  const position = useThumb(value)
  const background = disabled ? colorByMode('gray200', 'gray900') : (trackColor ?? colorByMode('gray100', 'gray700'))
  const plain = disabled ? 'gray600' : isDarkMode ? 'gray200' : 'gray700'
  const sides = [
    { label: labelLeft, Icon: icons?.Left, isChosen: !value },
    { label: labelRight, Icon: icons?.Right, isChosen: value },
  ]
  return (
    <View
      testID={testID}
      style={[
        {
          alignSelf: 'flex-start',
          flexDirection: 'row',
          alignItems: 'center',
          height: track,
          paddingHorizontal: inset,
          borderRadius: track / 2,
          backgroundColor: background,
        },
        style,
      ]}
    >
      <View style={{ position: 'absolute', left: inset, right: inset, height: thumb }}>
        <Animated.View
          style={[
            {
              width: '50%',
              height: thumb,
              borderRadius: thumb / 2,
              backgroundColor: disabled ? colorByMode('gray400', 'gray700') : colors.primary,
            },
            position,
          ]}
        />
      </View>
      {sides.map(({ label, Icon, isChosen }) => (
        <View
          key={label}
          style={{
            flex: 1,
            minWidth: 104,
            flexDirection: 'row',
            justifyContent: 'center',
            alignItems: 'center',
            gap: 8,
          }}
        >
          {Icon && <Icon size={icon} color={isChosen ? colors.textTitleInverse : colors[plain]} />}
          <Typography
            {...plainText}
            variation={isChosen ? 'semibold.title.six' : 'regular.caption.large'}
            color={isChosen ? 'textTitleInverse' : plain}
            numberOfLines={1}
          >
            {label}
          </Typography>
        </View>
      ))}
    </View>
  )
}

/** In place when it is first drawn, later on by a spring that stops at its end. */
function useThumb(value: boolean) {
  const shift = useSharedValue(value ? 100 : 0)
  useEffect(() => {
    shift.set(withSpring(value ? 100 : 0, { stiffness: 400, damping: 40, overshootClamping: true }))
  }, [shift, value])
  return useAnimatedStyle(() => ({ transform: [{ translateX: `${shift.get()}%` }] }))
}
