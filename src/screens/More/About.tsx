/*
 * Shows a short menu whose rows lead to the app tour, the privacy tour and the app info. Each row
 * hands MenuRow its icon, title, analytics event and the navigation to run on a press; the screen
 * keeps no state of its own.
 */
import { Location45, MobilePhone, ShieldSecure } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import type { MoreRoutes, StackNavigation } from '../../components/navigation'
import { common } from '../../utils/strings'
import { appInfoOpened, privacyClicked, tourOpened } from './events'
import { MenuRow } from './MenuRow'

export function About() {
  const { colors } = useTheme()
  // Typed with MoreRoutes, so the compiler checks route names and their params, such as the source
  // given to OverviewTour.
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  const { app_info, app_tour, privacy_policy } = common.localeStrings
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }}>
      <MenuRow
        icon={Location45}
        iconSize={28}
        title={app_tour}
        event={tourOpened}
        onPress={() => navigate('OverviewTour', { source: 'about' })}
      />
      <MenuRow
        icon={ShieldSecure}
        iconSize={28}
        title={privacy_policy}
        event={privacyClicked}
        onPress={() => navigate('PrivacyTour')}
      />
      <MenuRow
        icon={MobilePhone}
        iconSize={28}
        title={app_info}
        event={appInfoOpened}
        onPress={() => navigate('AppInfo')}
      />
    </ScrollView>
  )
}
