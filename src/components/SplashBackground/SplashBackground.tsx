import { useTheme } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { ImageBackground } from 'react-native'
import { pictures } from './pictures'

interface SplashBackgroundProps extends PropsWithChildren {
  /** Also when the picture could not be loaded. */
  onImageLoaded?: () => void
}

/** The picture that fills the screens before the tabs. */
export function SplashBackground({ onImageLoaded, children }: SplashBackgroundProps) {
  const { mode } = useTheme()
  return (
    <ImageBackground
      source={pictures[mode]}
      resizeMode="cover"
      onLoadEnd={onImageLoaded}
      style={{ flex: 1 }}
      imageStyle={fill}
    >
      {children}
    </ImageBackground>
  )
}

/** In place of the picture's own size. */
const fill = { width: '100%', height: '100%' } as const
