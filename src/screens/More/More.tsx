/*
 * Shows the account's menu as a scrolling list: the account row, the rows for other screens,
 * logging out and the version. More sets up the header and the scrolling, while each part reads
 * its own hooks for what it shows. Most rows are a MenuRow, which logs its event and then
 * navigates; some depend on the community wifi or on the debug menu being enabled.
 */
import { useModalState } from '@habitra/hooks'
import {
  ChevronRight,
  Close,
  ComputerChip,
  DoorOpen,
  Feedback,
  Help,
  Information,
  ShoppingCart,
  WifiHigh,
} from '@habitra/icons'
import { ConfirmDialog, ListItemTouchableContainer, plainText, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { crashReporting } from '../../bridges/crashReporting'
import { Avatar } from '../../components/Avatar'
import { useDebugMenuContext } from '../../components/DebugMenuContext'
import { useHeaderLeftButton, useHeaderOptions } from '../../components/HeaderOptions'
import type { MoreRoutes, StackNavigation } from '../../components/navigation'
import { useHeaderScrollHandler } from '../../components/NavigationHeader'
import { useCommunityWifiEnabled, useCommunityWifiEnrolled } from '../../hooks/persona'
import { useGetUserFullName, useGetUserInitials } from '../../hooks/profile'
import { logEvent } from '../../utils/analytics'
import { useLogout } from '../../utils/authentication'
import { settings } from '../../utils/settings'
import { a11y, common } from '../../utils/strings'
import { EnableTfaDialog, useTfaCheck } from '../Tfa'
import {
  aboutClicked,
  feedbackClicked,
  logOutClicked,
  marketplaceClicked,
  settingsClicked,
  supportClicked,
  wifiClicked,
} from './events'
import { MenuRow } from './MenuRow'
import { localeStrings } from './strings'
import { UnitSelectHeaderBottom } from './UnitSelectHeaderBottom'

/** The account's menu. */
export function More() {
  const { colors, spacing } = useTheme()
  // The header is changed through the navigation's options, so the scroll handler is given
  // setOptions.
  const { setOptions } = useNavigation<StackNavigation<MoreRoutes, 'More'>>()
  const { scrollHandler } = useHeaderScrollHandler(setOptions)
  useTfaCheck()
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.go_back_a11y_label })
  // Passed as a function that renders a component, so the unit selection can use hooks of its own.
  useHeaderOptions({ headerBottom: () => <UnitSelectHeaderBottom /> })
  return (
    <Animated.ScrollView
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ gap: spacing.xxs, paddingHorizontal: spacing.md, paddingBottom: 100 }}
    >
      <AccountRow />
      <Rows />
      <LogOutRow />
      <Version />
      <EnableTfaDialog />
    </Animated.ScrollView>
  )
}

/**
 * Not a MenuRow, because it has an avatar in place of an icon and a second line of text. It
 * therefore logs its event itself, before it navigates.
 */
function AccountRow() {
  const { colors, colorByMode } = useTheme()
  // Typed with the routes of this stack, so a misspelt name does not compile. "Settings" is the
  // route of the account settings.
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  const fullName = useGetUserFullName()
  const initials = useGetUserInitials()
  const open = () => {
    logEvent(settingsClicked)
    navigate('Settings')
  }
  return (
    <ListItemTouchableContainer
      onPress={open}
      leftDetail={<Avatar size="small-icon" text={initials} textStyle={{ color: colors.pageBackground }} />}
      rightDetail={<ChevronRight color={colors.primary} />}
    >
      <View style={{ flex: 1, paddingVertical: 8 }}>
        <crashReporting.Masked>
          <Typography variation="regular.body.large" color="textPrimary" numberOfLines={1}>
            {fullName}
          </Typography>
        </crashReporting.Masked>
        <Typography variation="regular.body.large" style={{ fontSize: 14, color: colorByMode('gray600', 'gray400') }}>
          {localeStrings.account_settings}
        </Typography>
      </View>
    </ListItemTouchableContainer>
  )
}

function Rows() {
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  // SupportModal is no screen of this stack. React Navigation hands a name that a navigator does
  // not know to its parent, so the call still arrives; it is typed apart because MoreRoutes
  // describes this stack.
  const { navigate: navigateAbove } = useNavigation()
  const hasWifi = useCommunityWifiEnabled()
  // Decides where the wifi row leads: to the settings for those who are enrolled, and to the
  // acceptance for the others. Without community wifi the row is missing, whatever this says.
  const isEnrolled = useCommunityWifiEnrolled()
  // The row for the debug menu appears just when this is true. Its title is not localised.
  const [isDebugging] = useDebugMenuContext()
  const { about, app_feedback } = common.localeStrings
  const { community_wifi, marketplace, support } = localeStrings
  return (
    <>
      {hasWifi && (
        <MenuRow
          icon={WifiHigh}
          title={community_wifi}
          event={wifiClicked}
          onPress={() => navigate(isEnrolled ? 'CommunityWifiSettings' : 'CommunityWifiAcceptance')}
        />
      )}
      <MenuRow
        icon={ShoppingCart}
        title={marketplace}
        event={marketplaceClicked}
        onPress={() => navigate('Marketplace')}
      />
      <MenuRow icon={Help} title={support} event={supportClicked} onPress={() => navigateAbove('SupportModal')} />
      <MenuRow
        icon={Feedback}
        title={app_feedback}
        event={feedbackClicked}
        onPress={() => navigateAbove('SupportModal', { screen: 'Feedback' })}
      />
      <MenuRow icon={Information} title={about} event={aboutClicked} onPress={() => navigate('About')} />
      {isDebugging && <MenuRow icon={ComputerChip} title="Debug Menu" onPress={() => navigate('DebugMenu')} />}
    </>
  )
}

/**
 * The row does not log out by itself; it opens a dialog, and the mutation starts when that is
 * confirmed. The event is logged as the row is pressed, so it also counts those who then cancel.
 */
function LogOutRow() {
  const dialog = useModalState()
  // Called without arguments from the dialog, so that nothing the dialog may pass reaches the
  // mutation as its variables.
  const { mutate: logOut } = useLogout()
  const { log_out, log_out_description_text } = localeStrings
  return (
    <>
      <MenuRow role="button" icon={DoorOpen} title={log_out} event={logOutClicked} onPress={dialog.onOpen} />
      <ConfirmDialog
        visible={dialog.visible}
        title={log_out}
        description={log_out_description_text}
        confirmText={log_out}
        cancelText={common.localeStrings.cancel}
        onConfirm={() => logOut()}
        onClose={dialog.onClose}
      />
    </>
  )
}

/**
 * The version doubles as a link to the screen with the app's details. Its props come after those
 * of plainText, so they win where both set the same one.
 */
function Version() {
  const { colorByMode, spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  return (
    <Typography
      {...plainText}
      role="link"
      variation="semibold.title.six"
      onPress={() => navigate('AppInfo')}
      style={{ color: colorByMode('gray600', 'gray400'), marginHorizontal: spacing.md, marginVertical: 48 }}
    >
      {common.localeStrings.formatString(localeStrings.habitra_version, settings.appVersion)}
    </Typography>
  )
}
