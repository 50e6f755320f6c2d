/*
 * Turns whatever an unlock attempt threw into a localised sentence, by looking for known words in
 * its message.
 */
import { withPermissionNames } from './accessPassPermissions'
import { localeStrings } from './strings'

/** What the maker's module says in its own words. The first that fits counts. */
const reasons = [
  ['Bluetooth', 'enable_bluetooth_needed'],
  ['location', 'enable_location_needed'],
  ['general', 'unable_to_unlock_door'],
  ['Timeout', 'error_timeout'],
  ['ACCESS_REJECTED', 'access_rejected'],
] as const

export function unlockingErrorToMessage(error: unknown) {
  // Anything can be thrown, so null and undefined become an empty object before message is read.
  const { message } = (error ?? {}) as { message?: unknown }
  if (typeof message !== 'string' || !message) return withPermissionNames(localeStrings.grant_permissions_try_again)
  // The match is case-sensitive. "Timeout" within a message gives error_timeout; a message with
  // none of the words falls back to unable_to_unlock_door.
  const [, reason = 'unable_to_unlock_door'] = reasons.find(([word]) => message.includes(word)) ?? []
  return localeStrings[reason]
}
