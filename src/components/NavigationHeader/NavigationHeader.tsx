import { useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton } from '../HeaderOptions'
import type { HeaderElementProps, HeaderProps } from '../navigation'
import { AccountButton, NotificationButton } from './buttons'
import { NavigationHeaderBase } from './NavigationHeaderBase'

/** The app's own header: `header: (props) => <NavigationHeader {...props} />`. Its options are those of `StackOptions`. */
export function NavigationHeader({ back, navigation, options, route }: HeaderProps) {
  const { spacing } = useTheme()
  const { top } = useSafeAreaInsets()
  const { width } = useWindowDimensions()
  const { headerLeft, headerRight } = options
  const { frostedGlassEffect = false } = (route.params ?? {}) as { frostedGlassEffect?: boolean }
  const shared = { ...options, width, frostedGlassEffect, canGoBack: Boolean(back), goBack: navigation.goBack }

  if (navigation.getParent()?.getState().type === 'tab') {
    const location = locations[route.name] ?? route.name
    const tabHeaderRight = (props: HeaderElementProps) => (
      <>
        {headerRight?.(props)}
        <NotificationButton location={location} />
        <AccountButton location={location} />
      </>
    )
    return <NavigationHeaderBase {...shared} topPadding={top + spacing.xs} headerRight={tabHeaderRight} />
  }
  // An iPhone shows such a screen as a sheet below its status bar.
  const topPadding = spacing.md + (getPhoneSystem() === 'ios' ? 0 : top)
  return <NavigationHeaderBase {...shared} topPadding={topPadding} headerLeft={headerLeft ?? backButton} />
}

/** How analytics names the screens that the tabs begin with. */
const locations: Partial<Record<string, string>> = {
  Dashboard: 'Dashboard tab',
  SmartHome: 'Smart Home tab',
  Access: 'Access tab',
  Community: 'Community tab',
  ActivityFeedTabNavigator: 'Activity tab',
}

const backButton = (props: HeaderElementProps) => <BackButton {...props} />
