import { Typography } from '@habitra/native-ui'
import { UnreadableError } from '@habitra/utils'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { View } from 'react-native'
import { useFailureText } from '../../components/MessageScreen'
import type { RouteParams } from '../../components/navigation'
import { useUnreadablePhoto } from '../../components/Photo'
import { PictureClose, PictureTitle } from '../../components/PictureClose'
import { common } from '../../utils/strings'
import { PinchableImage } from './PinchableImage'

/** One photo over the whole screen. */
export function ImageDisplay() {
  const { sourceUrl } = useRoute<RouteProp<RouteParams, 'ImageDisplay'>>().params
  const { isUnreadable, onError } = useUnreadablePhoto(sourceUrl)
  return (
    <View style={{ flex: 1, justifyContent: 'center', backgroundColor: 'black' }}>
      <PictureTitle>{common.localeStrings.photo}</PictureTitle>
      {isUnreadable ? <Unreadable /> : <PinchableImage source={{ uri: sourceUrl }} onError={onError} />}
      <PictureClose size={24} style={{ right: 8 }} />
    </View>
  )
}

function Unreadable() {
  const { text } = useFailureText(new UnreadableError())
  return <Typography style={{ padding: 32, textAlign: 'center', color: 'white' }}>{text}</Typography>
}
