/*
 * Lets a resident enroll in the community network or change their own part of its password. The
 * shape of the body decides which: enroll_wifi enrolls, pre_shared_key changes the password.
 * Either applies to the networks of all the resident's units, and a new password must first meet
 * the requirements of the network it is stored in.
 */
import { either, object, oneOf, text } from '../check'
import { found, Refusal, signedIn } from '../router'

type Requirement = 'min_length' | 'upper_case_chars' | 'number_chars' | 'special_chars' | 'beginning_space'

/** The network that the community offers a home. Its password is the resident's part, then the platform's. */
export type CommunityWifi = {
  ssid: string
  resident_psk: string
  platform_psk?: string
  enrolled: boolean
  enrollment_enabled: boolean
  marketing_enabled: boolean
  compound_psk_enabled: boolean
  wifi_monthly_cost?: string | number
  download_speed?: string | number
  password_requirements?: { requirement: Requirement; value: number; message: string }[]
}

/**
 * Counts matches, so the expression needs its g flag: without it match stops at the first one.
 * With /[A-Z]/g, "aBcD" counts 2, which meets a value of 2 but not of 3; no match gives null and
 * counts 0.
 */
const holds = (characters: RegExp) => (password: string, value: number) =>
  (password.match(characters)?.length ?? 0) >= value

const meets: Record<Requirement, (password: string, value: number) => boolean> = {
  min_length: (password, value) => password.length >= value,
  upper_case_chars: holds(/[A-Z]/g),
  number_chars: holds(/[0-9]/g),
  special_chars: holds(/[^A-Za-z0-9]/g),
  // Takes no notice of the value: leading white space of any kind fails.
  beginning_space: (password) => !/^\s/.test(password),
}

/**
 * Throws before storing, with the message of the first requirement missed in list order. A network
 * without requirements takes what the body check let through.
 */
function changePassword(wifi: CommunityWifi, password: string) {
  const missed = wifi.password_requirements?.find(({ requirement, value }) => !meets[requirement](password, value))
  if (missed) throw new Refusal(422, missed.message)
  wifi.resident_psk = password
}

export const communityWifiRoutes = [
  signedIn(
    'PATCH /v1/managed-wifi',
    {
      body: either(
        object({ enroll_wifi: oneOf(true) }),
        object({ pre_shared_key: text({ min: 1 }), password: oneOf('') }),
      ),
    },
    ({ world, resident, body }) => {
      const networks = world.unitsOf(resident).flatMap(({ communityWifi }) => communityWifi ?? [])
      found(networks[0], 'network')
      for (const wifi of networks) {
        if ('enroll_wifi' in body) wifi.enrolled = true
        else changePassword(wifi, body.pre_shared_key)
      }
    },
  ),
]
