import { ActivityIndicator, useKitTexts } from '@habitra/native-ui'
import { View } from 'react-native'

export const Loading = ({ size = 44, color }: { size?: number; color?: string }) => (
  <View accessible role="progressbar" aria-label={useKitTexts().loading}>
    <ActivityIndicator size={size} color={color} />
  </View>
)
