/*
 * Runs one attempt to open a Salto lock and reports it three ways: banners for the resident,
 * events for analytics and exceptions for crash reporting. unlock drives it, open does the work or
 * throws, and every failure ends in the same catch.
 */
import { useLatest } from '@habitra/hooks'
import { useState } from 'react'
import { accessControl } from '../../bridges/accessControl'
import { crashReporting } from '../../bridges/crashReporting'
import { logEvent, logFailureEvent } from '../../utils/analytics'
import { useSuccessBanner } from '../../utils/banners'
import { common } from '../../utils/strings'
import { saltoEvents } from './events'
import { localeStrings } from './strings'
import { unlockingErrorToMessage } from './unlockingErrorToMessage'
import { useUnlockBanners } from './useUnlockBanners'

/** While an attempt runs, its card offers no other. Its end is told also when the card has gone. */
export function useSaltoUnlock(encryptedKey: string | undefined, isAccessTab: boolean) {
  const { showUnlocking, showFailure } = useUnlockBanners()
  const showSuccess = useSuccessBanner()
  const [unlocking, setUnlocking] = useState(false)
  const { used, failed } = saltoEvents(isAccessTab)
  /** The banner's "Retry" may be pressed long after the first attempt. */
  const latestKey = useLatest(encryptedKey)

  // The catch takes in failures of open, so the flag is cleared after success and failure alike.
  const unlock = async () => {
    setUnlocking(true)
    showUnlocking()
    logEvent(used)
    try {
      // The key is read from the ref at each call, so a retry uses the key of the latest render
      // and not that of the first attempt.
      await open(latestKey.current, () => logFailureEvent({ ...failed, errorMessage: 'no encrypted key' }))
      showSuccess(localeStrings.salto_unlocked)
    } catch (error) {
      report(error, 'Reached catch block with exception', { 'Exception text': JSON.stringify(error) })
      // Analytics gets the specific reason, while the banner below shows the general
      // unable_to_unlock text.
      logFailureEvent({ ...failed, errorMessage: unlockingErrorToMessage(error) })
      showFailure(localeStrings.unable_to_unlock, common.localeStrings.retry, () => unlock())
    }
    setUnlocking(false)
  }
  return { unlocking, unlock }
}

/**
 * A missing or empty key never reaches the lock module. It is reported and logged here, then
 * thrown as "general", which the caller's catch logs once more as unable_to_unlock_door.
 */
async function open(encryptedKey: string | undefined, onMissing: () => void) {
  if (encryptedKey) return accessControl.open(encryptedKey)
  report('Salto user had undefined encrypted key', 'No encrypted key')
  onMissing()
  throw new Error('general')
}

const report = (error: unknown, info: string, extras?: Record<string, string>) =>
  crashReporting.captureException(error, { 'Lock Type': 'Salto', 'Debug Info': info, ...extras })
