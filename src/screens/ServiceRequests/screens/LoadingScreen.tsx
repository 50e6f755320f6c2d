import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { Loading } from '../../../components/SendingCover'

/** Stands for a form until all that it asks about is known. */
export function LoadingScreen() {
  const { colors } = useTheme()
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.pageBackground }}>
      <Loading />
    </View>
  )
}
