import { analyticsEvent } from '../../utils/analytics'

const inMenu = (name: string, row: string) =>
  analyticsEvent(name, `User pressed on ${row} - More Menu`, `${row} - More Menu`)

export const settingsClicked = inMenu('settings_clicked', 'Settings')
export const wifiClicked = inMenu('wifi_connect_clicked', 'WiFi Connect')
export const marketplaceClicked = inMenu('marketplace_clicked', 'Marketplace')
export const supportClicked = inMenu('support_clicked', 'Support')
export const feedbackClicked = inMenu('feedback_clicked', 'Feedback')
export const aboutClicked = analyticsEvent(
  'about_clicked',
  'Resident tapped on About in the More menu',
  'More menu - About section',
)
export const logOutClicked = inMenu('log_out_clicked', 'Log Out')
export const unitSelectPressed = analyticsEvent(
  'unit_select_pressed',
  'User pressed Unit Select icon - More Menu',
  'Unit Select Icon - More Menu',
)

export const tourOpened = analyticsEvent(
  'onboarding_start',
  'Resident launched app onboarding tour',
  'About section - App tour',
)
export const privacyClicked = analyticsEvent(
  'privacy_clicked',
  'Resident pressed on Privacy - more menu',
  'About section - Privacy',
)
export const appInfoOpened = analyticsEvent('view_app_info', 'Resident tapped on app info', 'About section - App info')

export const profilePressed = analyticsEvent('profile_pressed', 'User pressed Profile - Settings', 'Profile - Settings')
export const changePasswordPressed = analyticsEvent(
  'change_password_screen_pressed',
  'User pressed Change Password - Settings',
  'Password Screen - Settings',
)
export const widgetStylePressed = analyticsEvent(
  'Thermostat_widget_style',
  'Resident selected thermostat widget from more menu',
  'Account Settings - Thermostat Widget Style',
)
export const additionalSettingsPressed = analyticsEvent(
  'additional_settings_pressed',
  'User pressed Additional Settings',
  'Additional Settings',
)

export const usageEmailsChanged = (on: boolean) =>
  analyticsEvent(
    `energy_star_email_opt_${on ? 'in' : 'out'}`,
    `Resident opted ${on ? 'in to' : 'out of'} receiving Energy Star Emails`,
    'Account Settings - Email Preference changed',
  )
export const notificationsChanged = (preference: string) =>
  analyticsEvent(
    'notification_preferences_changed',
    `User changed preference for ${preference}`,
    'Notification Preferences - Settings',
  )
export const staySignedInChanged = (on: boolean) =>
  analyticsEvent(
    'signed_in_preference_changed',
    `User changed their signed in preference to ${on}`,
    'Stay Signed in Switch',
  )
export const biometricsChanged = (on: boolean) =>
  analyticsEvent(
    'biometrics_preference_changed',
    `User changed their biometric sign in preference to ${on}`,
    'Biometric Switch',
  )
export const appearanceChanged = (mode: string) =>
  analyticsEvent(
    `appearance_preferences_set_to_${mode}`,
    `User changed color mode to ${mode}`,
    'App Appearance - Settings',
  )
