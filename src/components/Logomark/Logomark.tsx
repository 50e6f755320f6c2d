import { HabitraLogo } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { useBrandingTheme } from '../../hooks/branding'

/** The product's sign, or the community's logo where it has one for the current mode. */
export function Logomark({ size = 24 }: { size?: number }) {
  const { colors, mode } = useTheme()
  const [branding] = useBrandingTheme()
  const logo = branding?.imageAliases.tovrin_logo?.[mode]
  return logo ? <BrandedLogo uri={logo} size={size} /> : <HabitraLogo color={colors.primary} size={size} />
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
