import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useHeaderTitle } from '../../components/HeaderOptions'
import { PackageList } from './PackageList'
import { localeStrings } from './strings'

/** The packages that have been picked up. */
export function PackageHistory() {
  const { colors } = useTheme()
  useHeaderTitle(localeStrings.package_history)
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <PackageList isHistoryList />
    </View>
  )
}
