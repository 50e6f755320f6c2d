/*
 * Keeps a credential held for the readers as long as the caller passes one, and tells the resident
 * and analytics how each opening goes. The effect depends on the credential alone; the effect
 * events let its callbacks see the current profile, unit and texts without releasing the pass and
 * holding it again.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { crashReporting } from '../../bridges/crashReporting'
import { useProfileQuery } from '../../hooks/profile'
import { useUnitQuery } from '../../hooks/units'
import { holdPass } from '../../utils/accessControl'
import { logEvent, logFailureEvent } from '../../utils/analytics'
import { useErrorBanner } from '../../utils/banners'
import { waveLynxEvents } from './events'
import { localeStrings } from './strings'
import { useUnlockBanners } from './useUnlockBanners'

/** Readers open to the pass while there is one. */
export function useHandsFreePass(credential: object | undefined, isAccessTab: boolean) {
  const { showUnlocking } = useUnlockBanners()
  const { showError } = useErrorBanner('hands-free-pass')
  const { data: profile } = useProfileQuery()
  const { data: unit } = useUnitQuery()
  // Takes down the "Unlocking..." banner. It is a ref because it is set in one callback and used
  // in another, with no need to render.
  const withdraw = useRef<() => void>(undefined)
  const { used, received, failed } = waveLynxEvents(isAccessTab)

  const onInProgress = useEffectEvent(() => {
    withdraw.current = showUnlocking()
  })
  const onComplete = useEffectEvent(() => {
    logEvent(used)
    withdraw.current?.()
  })
  // Profile and unit may not have loaded when a reader fails; their ids are then logged as empty
  // strings.
  const onError = useEffectEvent((event: { message?: string }) => {
    const extras = { 'Lock Type': 'Wavelynx', 'Debug Info': 'onError with BtEvent' }
    crashReporting.captureException(event, { ...extras, 'Exception text': JSON.stringify(event) })
    const errorMessage = event.message ?? ''
    const userId = String(profile?.id ?? '')
    logFailureEvent({ ...received, errorMessage, userId, propertyId: String(unit?.data.group_id ?? '') })
    logFailureEvent({ ...failed, errorMessage })
    showError(localeStrings.unable_to_unlock)
  })

  useEffect(() => {
    if (!credential) return
    const release = holdPass(credential, {
      onInProgress: () => onInProgress(),
      onComplete: () => onComplete(),
      onError: (event) => onError(event),
    })
    // Runs when the credential changes or the card goes. Releasing comes first, then a banner
    // still up from an unfinished opening is withdrawn.
    return () => {
      release()
      withdraw.current?.()
    }
  }, [credential])
}
