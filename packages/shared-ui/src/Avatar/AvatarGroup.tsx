import { useTheme } from '@habitra/tokens'
import { Children, cloneElement, isValidElement, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Avatar, type AvatarProps, type AvatarSize } from './Avatar'

export interface AvatarGroupProps {
  /** Avatars only. */
  children: ReactNode
  /** Of all of them. */
  size?: AvatarSize
  /** The most circles, the one that counts the rest included. */
  max?: number
  /** Between neighbours, which overlap when it is absent. */
  spacing?: number
  style?: StyleProp<ViewStyle>
}

/** Avatars in a row, with the number of those that don't fit. */
export function AvatarGroup({ children, size = 'medium', max = 4, spacing, style }: AvatarGroupProps) {
  const { colors, spacing: distances } = useTheme()
  const avatars = toAvatars(children)
  const shown = avatars.length < max ? avatars : avatars.slice(0, max - 1)
  const rest = avatars.length - shown.length
  const marginLeft = spacing || -distances.xs
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      {shown.map((avatar, index) => (
        <View
          key={avatar.key}
          style={{
            marginLeft: index === 0 ? 0 : marginLeft,
            borderWidth: 1,
            borderRadius: 28,
            borderColor: colors.borderLow,
            zIndex: shown.length - index,
          }}
        >
          {cloneElement(avatar, { size })}
        </View>
      ))}
      {rest > 0 && (
        <Avatar
          text={`+${rest}`}
          size={size}
          truncateText={false}
          style={{ marginLeft, backgroundColor: colors.backgroundMuted }}
          textStyle={{ color: colors.textTitle }}
        />
      )}
    </View>
  )
}

const toAvatars = (children: ReactNode) =>
  Children.toArray(children).map((child) => {
    if (isValidElement<AvatarProps>(child) && typeof child.type === 'function' && 'displayName' in child.type) {
      if (child.type.displayName === Avatar.displayName) return child
    }
    throw new Error('children of AvatarGroup must be Avatar')
  })
