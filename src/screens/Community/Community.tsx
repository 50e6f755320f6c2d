import { Community as CommunityGlyph, Gift, Messages, Wrench } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { Coming } from '../../components/Coming'
import { createTopTabNavigator, getTabOptions, topTab } from '../../components/navigation'
import { useBrandingTheme } from '../../hooks/branding'
import { useUnitHasCommunityBroadcast, useUnitHasPackages, useUnitHasServiceRequests } from '../../hooks/persona'
import { common } from '../../utils/strings'
import { BroadcastMessagesList } from './BroadcastMessagesList'

export const CommunityTabNavigator = createTopTabNavigator()

/** What the unit's community offers, each under a tab; without any of it the community's page alone. */
export function Community() {
  const { Navigator, Screen } = CommunityTabNavigator
  const theme = useTheme()
  const [branding] = useBrandingTheme()
  const hasBroadcasts = useUnitHasCommunityBroadcast()
  const hasServiceRequests = useUnitHasServiceRequests()
  const hasPackages = useUnitHasPackages()
  if (!hasBroadcasts && !hasServiceRequests && !hasPackages) return <Coming />

  const { home, broadcast_messages, service_requests, packages } = common.localeStrings
  return (
    <Navigator
      initialRouteName="Home"
      screenOptions={getTabOptions({ branding, theme })}
      style={{ backgroundColor: theme.colors.pageBackground }}
    >
      <Screen name="Home" component={Coming} options={topTab(home, CommunityGlyph)} />
      {hasBroadcasts && (
        <Screen name="Broadcasts" component={BroadcastMessagesList} options={topTab(broadcast_messages, Messages)} />
      )}
      {hasServiceRequests && (
        <Screen name="ServiceRequests" component={Coming} options={topTab(service_requests, Wrench)} />
      )}
      {hasPackages && <Screen name="PackagesList" component={Coming} options={topTab(packages, Gift)} />}
    </Navigator>
  )
}
