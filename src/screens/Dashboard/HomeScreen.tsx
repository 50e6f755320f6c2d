import { ListEmptyComponent, useTheme } from '@habitra/native-ui'
import { useHeaderHeight } from '@react-navigation/elements'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { DeviceConfigProvider } from '../../components/DeviceCards'
import type { HomeRoutes, StackNavigation } from '../../components/navigation'
import { NavigationHeaderBigTitle, useHeaderGreeting, useHeaderScrollHandler } from '../../components/NavigationHeader'
import { usePowerCycleBannerContext } from '../../components/PowerCycleBanner'
import { useBottomTabInsets } from '../../components/TabBar'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useIsSalto } from '../../hooks/persona'
import { useUnitQuery } from '../../hooks/units'
import { useDisableApplePay } from '../../hooks/useDisableApplePay'
import { useUserPreferences } from '../../hooks/userPreferences'
import { customTraceStop } from '../../utils/customTraces'
import { useAppReviewPrompt } from '../../utils/review'
import { useAppState } from '../../utils/startUp'
import type { DashboardWidget } from '../../utils/userPreferences'
import { AnimatedBackgroundGradient } from './AnimatedBackgroundGradient'
import { Banners } from './Banners'
import { useHomeScreenData, usePrimaryWidgets } from './data'
import { localeStrings } from './strings'
import { isDrawn, WidgetComponentItem } from './WidgetComponentItem'

/** The dashboard: a greeting, what concerns the whole unit, and the widgets that the resident has chosen. */
export function HomeScreen() {
  const { spacing } = useTheme()
  const { setOptions } = useNavigation<StackNavigation<HomeRoutes, 'Dashboard'>>()
  const { scrollHandler, scrollValue } = useHeaderScrollHandler(setOptions)
  const headerHeight = useHeaderHeight()
  const bottom = useFootHeight()
  const { data: preferences } = useUserPreferences()
  const { data: unit } = useUnitQuery()
  const { onRefresh, refreshing, ...home } = useHomeScreenData()
  usePrimaryWidgets(preferences, home, unit?.data.id)
  useDisableApplePay(useIsSalto(), useAppState())
  useAppReviewPrompt()
  useFocus()

  return (
    <DeviceConfigProvider uiElement="dashboard">
      <AnimatedBackgroundGradient scrollValue={scrollValue} />
      <Animated.FlatList
        data={preferences?.dashboard.widgets.filter(isDrawn)}
        keyExtractor={getWidgetKey}
        renderItem={renderWidget}
        initialNumToRender={6}
        windowSize={7}
        ListHeaderComponent={Head}
        ListEmptyComponent={NoWidgets}
        onRefresh={onRefresh}
        refreshing={refreshing}
        progressViewOffset={headerHeight}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingTop: headerHeight, paddingBottom: bottom, paddingHorizontal: spacing.md }}
      />
    </DeviceConfigProvider>
  )
}

const getWidgetKey = (widget: DashboardWidget) =>
  [widget.category, widget.type, 'data' in widget ? widget.data.id : 'only'].join('-')

const renderWidget = ({ item }: { item: DashboardWidget }) => (
  <WidgetComponentItem type={item.type} id={'data' in item ? item.data.id : undefined} />
)

function Head() {
  const { spacing } = useTheme()
  const greeting = useHeaderGreeting()
  return (
    <View style={{ marginBottom: spacing.xs }}>
      <NavigationHeaderBigTitle title={greeting} style={{ marginBottom: spacing.xs }} />
      <Banners />
    </View>
  )
}

function NoWidgets() {
  const { data: hasNoDevices } = useUnitDevicesQuery({ select: (devices) => devices.length === 0 })
  return hasNoDevices && <ListEmptyComponent title={localeStrings.no_devices_found} />
}

/** What floats over the end of the list. */
function useFootHeight() {
  const { spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { bannerHeight } = usePowerCycleBannerContext()
  return bannerHeight > 0 ? bottom + spacing.md + bannerHeight : bottom
}

function useFocus() {
  const { setOnHomeDashboard } = usePowerCycleBannerContext()
  useFocusEffect(
    // Another function counts as another focus.
    useCallback(() => {
      // The editors measure how long it takes from saving until the dashboard is back.
      void customTraceStop('ManageDashboard - SavePreferences')
      void customTraceStop('ManageScenes - SavePreferences')
      setOnHomeDashboard(true)
      return () => setOnHomeDashboard(false)
    }, [setOnHomeDashboard]),
  )
}
