/*
 * Lays out the settings page as a column of sections, some of which appear only when the persona
 * hooks report the matching equipment or service. Each section fetches what it needs through
 * hooks, so the page itself passes no data down. The page does share a ref and a layout callback
 * with a scrolling hook, which moves to the push notifications when the route's params ask for it.
 * That hook waits for the sign-in preferences above, because their arrival changes how far down
 * the notifications stand.
 */
import { useLayout } from '@habitra/hooks'
import { ChevronRight } from '@habitra/icons'
import {
  AssistiveText,
  ListItemTouchableContainer,
  ListItemValue,
  useTheme,
  type ListItemTouchableProps,
} from '@habitra/native-ui'
import { afterInteractions } from '@habitra/utils'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import type { MoreRoutes, StackNavigation } from '../../components/navigation'
import { NavigationHeaderBigTitle, useHeaderScrollHandler } from '../../components/NavigationHeader'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useSafeContent } from '../../components/SafeSpace'
import { customFont } from '../../hooks/branding'
import { useHasEnergyStar, useHasIntercom, useHasThermostat } from '../../hooks/persona'
import { useUnitQuery } from '../../hooks/units'
import { logEvent } from '../../utils/analytics'
import { useBiometricsPreferences } from '../../utils/biometrics'
import { useStaySignedIn } from '../../utils/startUp'
import { auth, common } from '../../utils/strings'
import { AccountSettingsHeaderBottom } from './AccountSettingsHeaderBottom'
import AppAppearance from './AppAppearance/AppAppearance'
import { additionalSettingsPressed, changePasswordPressed, widgetStylePressed } from './events'
import Notifications from './Notifications/Notifications'
import { useSettingsAssistiveTextStyle } from './settingsStyle'
import SignInPreferences from './SignInPreferences'
import { localeStrings } from './strings'
import { VideoIntercomCommunicationPreferences } from './VideoIntercom/VideoIntercom'

/** All that a resident can set for themselves, on one page. */
export function AccountSettings() {
  const { colors, spacing } = useTheme()
  const { setOptions } = useNavigation<StackNavigation<MoreRoutes, 'Settings'>>()
  // The handler gets setOptions, through which it can change this screen's navigation header as
  // the page scrolls.
  const { scrollHandler } = useHeaderScrollHandler(setOptions)
  const { page, onLayout } = useScrollToNotifications()
  return (
    <Animated.ScrollView
      ref={page}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent()}
    >
      <NavigationHeaderBigTitle
        title={localeStrings.account_settings}
        style={{ paddingTop: spacing.xxs, paddingLeft: spacing.md, paddingBottom: spacing.xs }}
      />
      <AccountSettingsHeaderBottom />
      <View style={{ gap: spacing.md, margin: spacing.md }}>
        <LoginSettings />
        <Appearance />
        <Intercom />
        <Emails />
      </View>
      <View onLayout={onLayout} style={{ marginHorizontal: spacing.md }}>
        <Section heading={localeStrings.push_notifications}>
          <Notifications />
        </Section>
      </View>
      <AdditionalSettingsRow />
    </Animated.ScrollView>
  )
}

/** Whoever comes from the notifications wants to see which of them are on. */
function useScrollToNotifications() {
  // The route param scrollTo only switches the scrolling on; its value doesn't choose the target,
  // which is the view that carries onLayout.
  const { params } = useRoute<RouteProp<MoreRoutes, 'Settings'>>()
  const page = useAnimatedRef<Animated.ScrollView>()
  // React Native measures y from the parent. The measured view has to stay a direct child of the
  // scroll view's content, or y would no longer be the distance to scroll.
  const { layout, onLayout } = useLayout()
  // Those of the sign-in stand above, and move what is below them when they come. The others' place is kept.
  const isSignInRead = [useStaySignedIn(), useBiometricsPreferences()].every(({ isFetched }) => isFetched)
  // Both hooks are called while the array is built, before every() looks at a result, so their
  // order is the same in each render. Ready means that both are fetched and the view has been
  // measured at least once.
  const isReady = isSignInRead && layout !== undefined
  // An effect event reads the newest layout when it runs. Were layout a dependency of the effect
  // instead, each new measurement would scroll the page again, even after the resident had moved
  // on.
  const scroll = useEffectEvent(() => page.current?.scrollTo({ x: 0, y: layout?.y, animated: true }))
  // Runs again when params change, so a later navigation with new params can scroll a page that is
  // already open.
  useEffect(() => {
    if (!params?.scrollTo || !isReady) return
    // The scroll waits for running interactions to end. What afterInteractions returns becomes the
    // effect's cleanup, which React calls on unmount or before the next run.
    return afterInteractions(() => scroll())
  }, [params, isReady])
  return { page, onLayout }
}

/**
 * Gives the page's sections a common frame. The wrapping view carries the heading role and level,
 * so a screen reader can jump from section to section.
 */
function Section({ heading, children }: PropsWithChildren<{ heading: string }>) {
  const { spacing } = useTheme()
  return (
    <View style={{ gap: spacing.xxs }}>
      <View role="heading" aria-level={2}>
        <ListItemValue
          numberOfLines={2}
          style={{ minHeight: 56 }}
          valueStyle={{ fontFamily: customFont('Rubik', '600') }}
        >
          {heading}
        </ListItemValue>
      </View>
      {children}
    </View>
  )
}

function Explanation({ children }: { children: string }) {
  const { assistiveTextStyle } = useSettingsAssistiveTextStyle()
  return <AssistiveText style={assistiveTextStyle}>{children}</AssistiveText>
}

/**
 * The row takes just onPress and role from its caller. They are spread before rightDetail, so the
 * chevron is the same in each row.
 */
function LinkRow({ title, ...props }: { title: string } & Pick<ListItemTouchableProps, 'onPress' | 'role'>) {
  const { colors } = useTheme()
  return (
    <ListItemTouchableContainer {...props} rightDetail={<ChevronRight color={colors.primary} />}>
      <ListItemValue numberOfLines={2}>{title}</ListItemValue>
    </ListItemTouchableContainer>
  )
}

function LoginSettings() {
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const { data: unit } = useUnitQuery()
  const { login_settings, stay_signed_in_explanation, tfa } = localeStrings

  // Everything lies in the callback, so unavailableOffline decides whether any of it runs, the
  // event included.
  const openPassword = () =>
    unavailableOffline(() => {
      logEvent(changePasswordPressed)
      // Without a loaded unit the tap is logged but leads nowhere; the resident has to tap again
      // once the unit is there.
      if (unit) navigate('ChangePassword')
    })
  const openTwoFactor = () =>
    unavailableOffline(() => {
      // Waits for the unit in the same way as the password row, but logs no event.
      if (unit) navigate('TfaNavigator')
    })
  return (
    <Section heading={login_settings}>
      <Explanation>{stay_signed_in_explanation}</Explanation>
      <SignInPreferences />
      <LinkRow title={auth.localeStrings.change_password} onPress={openPassword} />
      <LinkRow title={tfa} onPress={openTwoFactor} />
    </Section>
  )
}

function Appearance() {
  const { spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  const hasThermostat = useHasThermostat()
  const { color_theme, tstat_widget, widget_style } = localeStrings
  // The row that calls this is rendered only with a thermostat, so the event comes only from
  // residents who have one.
  const openWidgetStyle = () => {
    logEvent(widgetStylePressed)
    navigate('WidgetAppearance')
  }
  return (
    <Section heading={common.localeStrings.app_appearance}>
      <Explanation>{color_theme}</Explanation>
      <AppAppearance />
      {hasThermostat && (
        <View style={{ gap: spacing.xxs, marginTop: spacing.xs }}>
          <Explanation>{widget_style}</Explanation>
          <LinkRow role="button" title={tstat_widget} onPress={openWidgetStyle} />
        </View>
      )}
    </Section>
  )
}

/**
 * Without an intercom the component returns false, for which React renders nothing. The parent
 * spaces its children with gap, so no empty space stays behind.
 */
function Intercom() {
  const hasIntercom = useHasIntercom()
  return (
    hasIntercom && (
      <Section heading={localeStrings.video_intercom}>
        <Explanation>{localeStrings.communication_preferences}</Explanation>
        <VideoIntercomCommunicationPreferences />
      </Section>
    )
  )
}

/**
 * Needs both the thermostat and Energy Star: with one of them alone the whole section, heading
 * included, is left out.
 */
function Emails() {
  const { navigate } = useNavigation()
  const hasThermostat = useHasThermostat()
  const hasEnergyStar = useHasEnergyStar()
  const { emails, hvac_monthly_usage, reports } = localeStrings
  return (
    hasThermostat &&
    hasEnergyStar && (
      <Section heading={emails}>
        <Explanation>{reports}</Explanation>
        <LinkRow title={hvac_monthly_usage} onPress={() => navigate('HVACMonthlyUsage')} />
      </Section>
    )
  )
}

/**
 * Stands outside the padded group of sections, next to the notifications, and therefore sets its
 * own side margins to line up with them.
 */
function AdditionalSettingsRow() {
  const { spacing } = useTheme()
  const { navigate } = useNavigation()
  const open = () => {
    logEvent(additionalSettingsPressed)
    navigate('AdditionalSettings')
  }
  return (
    <View style={{ marginTop: spacing.xxs, marginBottom: 36, marginHorizontal: spacing.md }}>
      <LinkRow title={localeStrings.additional_settings} onPress={open} />
    </View>
  )
}
