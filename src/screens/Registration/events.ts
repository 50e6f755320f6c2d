import type { AnalyticsEvent } from '../../utils/analytics'

const registrationEvent = (name: string, description: string): AnalyticsEvent => ({
  name,
  description,
  uiElement: 'Registration Workflow',
})

export const registrationLaunched = registrationEvent('launch_with_registration', 'App Launched from universal link')
export const inviteValid = registrationEvent('valid_invite', 'Invite Link Valid')
export const inviteInvalid = registrationEvent('invalid_invite', 'Invite Invalid')
export const inviteNotFound = registrationEvent('invite_not_found', 'Invite Not found')
export const passwordRegistered = registrationEvent('register_password_success', 'Password successfully Registered')
export const passwordFailed = registrationEvent('register_password_failed', 'Password failed to Register')
