import { secureStore } from '../../../bridges/secureStore'
import { restart } from '../../../utils/restart'
import { biometricsOptions } from '../../../utils/savedSignIn'
import { decodePassword, isPasswordEncoded } from '../../../utils/secureStore'
import { keychainKeys } from '../../../utils/storage'

interface Changes {
  /** Stores the passwords as they were before there was an encoded form. */
  downgrade: boolean
  /** Puts line breaks into them, as some phones do. */
  corrupt: boolean
}

/** Changes what the secure store holds of the app, past the form that the app keeps it in, and restarts the app. */
export async function corruptKeychain(changes: Changes) {
  // One after the other: what the app has written meanwhile, such as new tokens, isn't replaced by what was read before.
  await rewrite(keychainKeys.login(), changes, biometricsOptions)
  await rewrite(keychainKeys.api, changes)
  await restart()
}

async function rewrite(server: string, { downgrade, corrupt }: Changes, options?: typeof biometricsOptions) {
  const entry = await secureStore.getItem(server, options)
  if (!entry) return
  let { password } = entry
  if (downgrade && isPasswordEncoded(password)) password = decodePassword(password)
  if (corrupt) password = corruptPassword(password)
  const written = await secureStore.setItem(server, { ...entry, password }, options)
  if (!written) throw new Error(`The secure store refused to write "${server}"`)
}

/** The text with as many line breaks as it has characters at the most, anywhere but at its end. */
export function corruptPassword(text: string) {
  const breaks = 1 + randomBelow(text.length)
  let corrupted = text
  for (let count = 0; count < breaks; count++) {
    const place = randomBelow(corrupted.length)
    corrupted = `${corrupted.slice(0, place)}\n${corrupted.slice(place)}`
  }
  return corrupted
}

/** A whole number from 0; 0, too, where there is none below. */
const randomBelow = (limit: number) => Math.floor(Math.random() * limit)
