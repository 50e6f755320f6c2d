import { ActivityIndicator, useKitTexts } from '@habitra/native-ui'
import { View } from 'react-native'

export const Loading = ({ size = 44 }: { size?: number }) => (
  <View accessible role="progressbar" aria-label={useKitTexts().loading}>
    <ActivityIndicator size={size} />
  </View>
)
