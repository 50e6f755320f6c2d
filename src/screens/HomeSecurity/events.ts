import { analyticsEvent } from '../../utils/analytics'

export const getSecurityToggledEvent = (enabled: boolean) =>
  analyticsEvent('security_enable_toggled_pressed', `User set security enabled to ${enabled}`, 'Security - Settings')
