import { useRoute, type RouteProp } from '@react-navigation/native'
import { View } from 'react-native'
import type { RouteParams } from '../../components/navigation'
import { PictureClose, PictureTitle } from '../../components/PictureClose'
import { common } from '../../utils/strings'
import { PinchableImage } from './PinchableImage'

/** One photo over the whole screen. */
export function ImageDisplay() {
  const { sourceUrl } = useRoute<RouteProp<RouteParams, 'ImageDisplay'>>().params
  return (
    <View style={{ flex: 1, backgroundColor: 'black' }}>
      <PictureTitle>{common.localeStrings.photo}</PictureTitle>
      <PinchableImage source={{ uri: sourceUrl }} />
      <PictureClose size={24} style={{ right: 8 }} />
    </View>
  )
}
