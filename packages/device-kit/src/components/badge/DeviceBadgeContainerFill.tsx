/*
 * Draws the round background of a badge with the picture centred in it, and shares its colour
 * through a hook with the spinner's disc.
 */
import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

type Props = PropsWithChildren<{ size: number; fillContainer?: boolean }>

/** Centres a picture, on a disc unless the picture brings its own. */
export function DeviceBadgeContainerFill({ size, fillContainer = false, children }: Props) {
  const { backgroundColor } = useDeviceBadgeContainerColors()
  // Half the size as radius makes a circle: 64 gives 32. With `fillContainer` the style is
  // `false`, which React Native skips.
  const disc = { borderRadius: size / 2, backgroundColor }
  return (
    <View
      style={[{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }, !fillContainer && disc]}
    >
      {children}
    </View>
  )
}

export const useDeviceBadgeContainerColors = () => ({ backgroundColor: useTheme().colors.deviceBadgeBackground })
