import { Picture } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import { Image, View, type ImageProps, type ImageStyle, type StyleProp } from 'react-native'

interface PhotoProps extends Pick<ImageProps, 'role' | 'aria-label' | 'resizeMode'> {
  uri: string
  /** Has the photo's measures. */
  style: StyleProp<ImageStyle>
}

/** A photo that the platform keeps. One that can't be loaded leaves a quiet sign in its place. */
export function Photo({ uri, style, resizeMode, ...props }: PhotoProps) {
  const { colors } = useTheme()
  const [unreadable, setUnreadable] = useState<string>()
  const spoken = { accessible: props.role === 'img', ...props }
  if (uri !== unreadable)
    return (
      <Image {...spoken} source={{ uri }} resizeMode={resizeMode} onError={() => setUnreadable(uri)} style={style} />
    )
  return (
    <View
      {...spoken}
      style={[style, { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.backgroundMuted }]}
    >
      <Picture size={32} color={colors.textSubtitle} />
    </View>
  )
}
