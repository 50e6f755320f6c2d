/*
 * Answers the app's questions about its minimum version and its chat token, and keeps the push
 * registration of a phone. The registration belongs to the session, not to the resident, so two
 * signed-in phones don't overwrite each other.
 */
import { object, oneOf, text } from '../check'
import { open, signedIn } from '../router'

const platform = oneOf('android', 'ios')

/** What the app asks about itself and registers for its phone. */
export const phoneRoutes = [
  open('GET /v1/app-versions', ({ world }) => ({ minimum_required_version: world.minimumVersion })),

  signedIn('GET /v1/intercom/user-intercom-token', { query: object({ platform }) }, ({ resident }) => ({
    intercom_auth_code: `chat-${resident.uuid}`,
  })),

  signedIn(
    'POST /v1/mobile-devices',
    { body: object({ notification_token: text({ min: 1 }), platform }) },
    ({ session, body }) => {
      // Replaces whatever this session registered before.
      session.push_device = body
    },
  ),

  signedIn('DELETE /v1/mobile-devices', ({ session }) => {
    session.push_device = undefined
  }),
]
