import { ActivityIndicator, useKitTexts } from '@habitra/native-ui'
import { View } from 'react-native'

export const Loading = () => (
  <View accessible role="progressbar" aria-label={useKitTexts().loading}>
    <ActivityIndicator size={44} />
  </View>
)
