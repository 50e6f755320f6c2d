import { useTheme } from '@habitra/native-ui'
import type { ComponentType } from 'react'
import { ScrollView } from 'react-native'
import { useSafeContent } from '../../components/SafeSpace'
import AppAppearance from './AppAppearance/AppAppearance'
import Notifications from './Notifications/Notifications'
import SignInPreferences from './SignInPreferences'

/** A section of the settings as a screen of its own: there it has to scroll. */
const asScreen = (Section: ComponentType) =>
  function SettingsScreen() {
    const { colors, spacing } = useTheme()
    return (
      <ScrollView
        style={{ backgroundColor: colors.pageBackground }}
        contentContainerStyle={useSafeContent({ padding: spacing.md })}
      >
        <Section />
      </ScrollView>
    )
  }

export const AppAppearanceScreen = asScreen(AppAppearance)
export const NotificationsScreen = asScreen(Notifications)
export const SignInPreferencesScreen = asScreen(SignInPreferences)
