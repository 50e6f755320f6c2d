/*
 * Draws a scrolling list of widgets under a floating header and joins the hooks that feed it. The
 * home's data goes through `usePrimaryWidgets`, which completes the resident's layout, then
 * through `useDrawnWidgets`, which drops what has nothing to show. The list's head carries the
 * greeting and the banners, and its empty state chooses between a placeholder, a notice and
 * nothing. The context of the power cycle banner is used both ways: the screen reports whether it
 * has focus, and reads the banner's height to pad the end of the list.
 */
import { RecordBoundary, useTheme } from '@habitra/native-ui'
import { keepTrying } from '@habitra/utils'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { lazy, Suspense, useCallback } from 'react'
import { View } from 'react-native'
import { DeviceCardPlaceholder, DeviceConfigProvider, NoDevices, stackedCards } from '../../components/DeviceCards'
import type { HomeRoutes, StackNavigation } from '../../components/navigation'
import {
  AnimatedFlatList,
  NavigationHeaderBigTitle,
  useFloatingHeaderHeight,
  useHeaderGreeting,
  useHeaderScrollHandler,
} from '../../components/NavigationHeader'
import { usePowerCycleBannerContext } from '../../components/PowerCycleBanner'
import { keepFocusBetween, useBottomTabInsets } from '../../components/TabBar'
import { useIsSalto, useUnitHasHub } from '../../hooks/persona'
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
import { getWidgetId, useDeviceIdsWithCard, useDrawnWidgets, WidgetComponentItem } from './WidgetComponentItem'

/** The dashboard: a greeting, what concerns the whole unit, and the widgets that the resident has chosen. */
export function HomeScreen() {
  const { spacing } = useTheme()
  const { setOptions } = useNavigation<StackNavigation<HomeRoutes, 'Dashboard'>>()
  const { scrollHandler, scrollValue } = useHeaderScrollHandler(setOptions)
  const headerHeight = useFloatingHeaderHeight()
  const bottom = useFootHeight()
  const { data: preferences } = useUserPreferences()
  const { data: unit } = useUnitQuery()
  const { onRefresh, refreshing, ...home } = useHomeScreenData()
  // Undefined until there is a layout to draw, during which the list shows its empty component.
  // `usePrimaryWidgets` does more than compute: once the unit's id, the profile and the stored
  // layout are known, its effect sends the completed layout to the platform.
  const widgets = useDrawnWidgets(usePrimaryWidgets(home, unit?.data.id))
  const hasHub = useUnitHasHub()
  // A new dashboard gets its first widgets once all of these are known.
  const isSettled = preferences && unit && home.status !== 'loading' && (home.hub || !hasHub)
  useDisableApplePay(useIsSalto(), useAppState())
  useAppReviewPrompt()
  useFocus()

  return (
    <DeviceConfigProvider uiElement="dashboard">
      <RecordBoundary record={effects}>
        <Suspense>
          <DashboardEffects />
        </Suspense>
      </RecordBoundary>
      <AnimatedBackgroundGradient scrollValue={scrollValue} />
      <AnimatedFlatList
        data={widgets}
        keyExtractor={getWidgetKey}
        renderItem={renderWidget}
        // The first two widgets, often with the lock, can be used before the rest is drawn.
        initialNumToRender={2}
        windowSize={7}
        ListHeaderComponent={<Head hasWidgets={Boolean(widgets?.length)} />}
        ListEmptyComponent={<NoWidgets isSettled={Boolean(isSettled)} />}
        onRefresh={onRefresh}
        refreshing={refreshing}
        progressViewOffset={headerHeight}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        style={keepFocusBetween(headerHeight, bottom)}
        contentContainerStyle={[
          { paddingTop: headerHeight, paddingBottom: bottom, paddingHorizontal: spacing.md },
          stackedCards,
        ]}
      />
    </DeviceConfigProvider>
  )
}

/**
 * Kept outside the component, so that each render hands the boundary the same object.
 */
const effects = { type: 'effects' }

/** Loads apart from the dashboard, so that the lock doesn't have to wait for it. */
const DashboardEffects = lazy(() => keepTrying(() => import('./effects/DashboardEffects')))

/**
 * A device widget with the id 2001 gets a key that ends in `-2001`, one without an id a key that
 * ends in `-only`. The type has to be part of it, as a camera can have the id of a device.
 */
const getWidgetKey = (widget: DashboardWidget) =>
  [widget.category, widget.type, getWidgetId(widget) ?? 'only'].join('-')

/**
 * Passes the type and the id instead of the widget itself: `WidgetComponentItem` is memoised, so a
 * new layout object with the same values doesn't redraw it.
 */
const renderWidget = ({ item }: { item: DashboardWidget }) => (
  <RecordBoundary record={item}>
    <WidgetComponentItem type={item.type} id={getWidgetId(item)} />
  </RecordBoundary>
)

function Head({ hasWidgets }: { hasWidgets: boolean }) {
  const { spacing } = useTheme()
  const greeting = useHeaderGreeting()
  return (
    <View style={{ marginBottom: spacing.xs }}>
      <NavigationHeaderBigTitle
        isOnlyTitle
        title={greeting}
        style={{ paddingTop: spacing.xxxs, marginBottom: spacing.xs }}
      />
      <Banners hasWidgets={hasWidgets} />
    </View>
  )
}

function NoWidgets({ isSettled }: { isSettled: boolean }) {
  // Before the devices have been read the list is undefined, which doesn't equal 0, so an unread
  // unit isn't taken for one without devices.
  const hasNoCards = useDeviceIdsWithCard()?.length === 0
  if (hasNoCards) return <NoDevices />
  // Draws nothing when all is known and the unit does have cards: the resident may have taken
  // every widget off.
  return !isSettled && <DeviceCardPlaceholder />
}

/** The height of what floats over the end of the list. */
function useFootHeight() {
  const { spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { bannerHeight } = usePowerCycleBannerContext()
  // With a bottom inset of 80, a spacing of 16 and a banner of 60 this gives 156. Without a banner
  // the spacing goes too, which leaves 80.
  return bannerHeight > 0 ? bottom + spacing.md + bannerHeight : bottom
}

function useFocus() {
  const { setOnHomeDashboard } = usePowerCycleBannerContext()
  useFocusEffect(
    // `useFocusEffect` runs again for every new function.
    useCallback(() => {
      // The editors measure how long it takes from saving until the dashboard is back.
      void customTraceStop('ManageDashboard - SavePreferences')
      void customTraceStop('ManageScenes - SavePreferences')
      setOnHomeDashboard(true)
      // Runs when the screen loses focus as well as when it unmounts, so the flag is taken back
      // while the dashboard stays mounted under another screen.
      return () => setOnHomeDashboard(false)
    }, [setOnHomeDashboard]),
  )
}
