import { houseOutline } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { useBrandingTheme } from '../../hooks/branding'

/** The product's sign, or the community's logo where it has one for the current mode. */
export function Logomark({ size = 24 }: { size?: number }) {
  const { mode } = useTheme()
  const [branding] = useBrandingTheme()
  const logo = branding?.imageAliases.tovrin_logo?.[mode]
  return logo ? <BrandedLogo uri={logo} size={size} /> : <House size={size} />
}

/** With the door of the app's icon: without its colour it would look like a button among those of the header. */
function House({ size }: { size: number }) {
  const { colors } = useTheme()
  const [walls, door] = houseOutline
  const line = { strokeWidth: 16, strokeLinecap: 'round', strokeLinejoin: 'round' } as const
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256" fill="none">
      <Path {...line} d={walls} stroke={colors.primary} />
      <Path {...line} d={door} stroke={colors.turquoise500} />
    </Svg>
  )
}

/** As wide as its picture wants it to be at that height. */
function BrandedLogo({ uri, size }: { uri: string; size: number }) {
  const [shape, setShape] = useState({ width: 60, aspectRatio: 1 })

  useEffect(() => {
    let isCurrent = true
    Image.getSize(
      uri,
      (width, height) => {
        if (isCurrent) setShape({ width: Math.ceil((size * width) / height), aspectRatio: width / height })
      },
      () => undefined, // Without a size the picture is drawn in the last one.
    )
    return () => {
      isCurrent = false
    }
  }, [uri, size])

  return <Image source={{ uri }} resizeMode="contain" style={{ height: size, ...shape }} />
}
