import { either, object, oneOf, text } from '../check'
import { notBuilt, signedIn } from '../router'

export const communityWifiRoutes = [
  signedIn(
    'PATCH /v1/managed-wifi',
    {
      body: either(
        object({ enroll_wifi: oneOf(true) }),
        object({ pre_shared_key: text({ min: 1 }), password: oneOf('') }),
      ),
    },
    notBuilt('community Wi-Fi'),
  ),
]
