import { Skeleton, useTheme } from '@habitra/native-ui'
import { useWindowDimensions, type ImageStyle } from 'react-native'
import { Photo } from '../../components/Photo'
import type { Amenity } from '../../utils/amenities'

interface AmenityPictureProps {
  /** Absent while it is read. */
  amenity: Amenity | undefined
  style?: ImageStyle
}

/** The main photo as wide as there is room; nothing for an amenity without photos. */
export function AmenityPicture({ amenity, style }: AmenityPictureProps) {
  const { rounding } = useTheme()
  const { width } = useWindowDimensions()
  // On a tablet it leaves room for what stands below. A `maxHeight` would make it narrower, too.
  const shape = { width: '100%', aspectRatio: Math.max(16 / 9, width / 320), borderRadius: rounding.xxl } as const
  if (!amenity) return <Skeleton style={shape} />
  const uri = amenity.media_urls[0]?.fullUrl
  return uri && <Photo uri={uri} resizeMode="cover" style={[shape, style]} />
}
