import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'

/** Stays empty: the help centre opens in the support chat's own view. */
export const HelpCenter = () => <View style={{ flex: 1, backgroundColor: useTheme().colors.pageBackground }} />
