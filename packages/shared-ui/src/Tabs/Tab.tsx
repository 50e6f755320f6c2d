import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { pressBySpace } from '../field/toggleKeys'
import { Pressable } from '../PressableOpacity'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'

export const TAB_HEIGHT = 64
const RULE = 4

interface TabProps {
  title: string
  active?: boolean
  onPress?: () => void
  textStyles?: StyleProp<TextStyle>
  containerStyles?: StyleProp<ViewStyle>
}

/** Its caller says whether it is the active one. */
export function Tab({ title, active = false, onPress, textStyles, containerStyles }: TabProps) {
  const { colors } = useTheme()
  // Gives way before the title does.
  const side = <View style={{ width: 30, flexShrink: 1e6 }} />
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      {...pressBySpace(() => onPress?.())}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        {
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          height: TAB_HEIGHT,
          // Every tab has room for the rule, so that all titles are level.
          borderBottomWidth: RULE,
          borderColor: active ? colors.primary : 'transparent',
          backgroundColor: pressed ? colors.backgroundContainerHover : undefined,
        },
        containerStyles,
      ]}
    >
      {side}
      <Typography
        {...plainText}
        type="title6"
        color={active ? 'primary' : 'textTitle'}
        style={[{ flexShrink: 1, textAlign: 'center' }, textStyles]}
      >
        {title}
      </Typography>
      {side}
    </Pressable>
  )
}
