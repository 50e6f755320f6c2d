import { logEvent } from '../../../utils/analytics'
import { getBaseUrl } from '../../../utils/http'
import type { useLinking } from '../../../utils/support'

/** A forgotten password is changed on the platform's own page. */
export function onChangePassword({ openURL }: ReturnType<typeof useLinking>) {
  logEvent({
    name: 'change_password_pressed',
    description: 'User pressed Change Password - Profile',
    uiElement: 'Change Password button',
  })
  void openURL(`${getBaseUrl()}/forgot-password`)
}
