import { crashReporting } from '../../../bridges/crashReporting'
import { links } from '../../../bridges/links'
import { logEvent } from '../../../utils/analytics'
import { getBaseUrl } from '../../../utils/http'

/** Passwords are changed on the platform's own page. */
export function onChangePassword() {
  logEvent({
    name: 'change_password_pressed',
    description: 'User pressed Change Password - Profile',
    uiElement: 'Change Password button',
  })
  links.open(`${getBaseUrl()}/forgot-password`).catch(crashReporting.captureException)
}
