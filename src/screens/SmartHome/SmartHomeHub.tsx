import { useTheme } from '@habitra/native-ui'
import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback } from 'react'
import { View } from 'react-native'
import { CommunityWifiBanner } from '../../components/DashboardBanners'
import type { SmartHomeTabRoutes } from '../../components/navigation'
import { logEvent } from '../../utils/analytics'
import { onPressHubTabEvent } from './events'
import { HubCard } from './HubCard'
import { HubRebootBanner } from './HubRebootBanner'

/** How the unit's hub is doing, below the news of its next reboot. */
export function SmartHomeHub() {
  const { params } = useRoute<RouteProp<SmartHomeTabRoutes, 'Hub'>>()
  const { colors, spacing } = useTheme()
  // `useFocusEffect` runs again for every new function.
  useFocusEffect(useCallback(() => logEvent(onPressHubTabEvent), []))
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <HubRebootBanner rebootAt={params?.rebootDate} />
      <CommunityWifiBanner style={{ margin: spacing.md, marginBottom: 0 }} />
      <HubCard />
    </View>
  )
}
