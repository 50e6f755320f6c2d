import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { Loading } from './Loading'

/** Stands for a screen until all that it needs is known. */
export function LoadingScreen({ size }: { size?: number }) {
  const { colors } = useTheme()
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.pageBackground }}>
      <Loading size={size} />
    </View>
  )
}
