/*
 * Opens a dialog when the wait for a code ends in success or failure, and sees to it that each
 * outcome is told once. It remembers the stage already dealt with and compares it with the current
 * one on each render. Success leads to onLeave, while failure offers another try or the old code.
 * A new try closes the dialog first, and a later outcome opens one again because the stages in
 * between are remembered too.
 */
import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { MultipleChoiceDialog } from '../../../components/Dialogs'
import { useHubOfflineBannerContext } from '../../../components/HubOffline'
import { localeStrings as offlineStrings, useOfflineBannerContext } from '../../../components/OfflineBanner'
import { HubStatus } from '../../../hooks/persona'
import { spellOut } from '../../../utils/accessItems'
import { common } from '../../../utils/strings'
import { localeStrings } from './strings'
import type { CheckingState } from './useUnitAccessDelayedFetcher'

interface SuccessErrorModalsProps {
  stage: CheckingState
  /** The new code comes first. */
  codes: readonly string[]
  /** Why the platform has refused to try again. */
  refusal: string
  /** Until its promise has ended, a further press does nothing. */
  onTryAgain: () => Promise<unknown>
  /**
   * Called after a success is confirmed and also when the resident keeps the old code.
   */
  onLeave: () => void
}

/** Tells the outcome once. Whoever is on another screen at that moment reads it on the page. */
export function SuccessErrorModals({ stage, codes, refusal, onTryAgain, onLeave }: SuccessErrorModalsProps) {
  const isFocused = useIsFocused()
  // In the failure dialog a missing connection of the phone comes first, then an offline hub, then
  // the platform's refusal, and last the general text.
  const { isOnline, unavailableOffline } = useOfflineBannerContext()
  const { hubStatus, unavailableHubOffline } = useHubOfflineBannerContext()
  // A dialog covers the banner that says it at a tap.
  const obstacle = isOnline
    ? hubStatus === HubStatus.HubOffline && offlineStrings.not_available_hub_offline
    : offlineStrings.not_available_offline
  // Starts undefined, so an outcome present at the first render is still told. Other stages are
  // copied at once during render, which stops as soon as both are equal. A focused outcome is not
  // copied, and that difference is what opens the dialog. Without focus it is copied too, so
  // nothing pops up on return.
  const [toldStage, setToldStage] = useState<CheckingState>()
  if (toldStage !== stage && !(isFocused && isOutcome(stage))) setToldStage(stage)

  const hide = () => setToldStage(stage)
  // Hides before navigating, so the dialog isn't left open over the next screen.
  const leave = () => {
    hide()
    onLeave()
  }
  // Runs inside the connection checks, so the dialog stays open if they hold the try back. The
  // promise is returned because the dialog needs it to ignore further presses.
  const tryAgain = () => {
    hide()
    return onTryAgain()
  }
  const isTold = toldStage === stage
  const { continue_caps, success_exclamation, try_again_caps } = common.localeStrings
  return (
    <>
      <MultipleChoiceDialog
        visible={stage === 'Success' && !isTold}
        onClose={hide}
        closeOnOutsidePress={false}
        title={success_exclamation}
        description={describe(codes)}
        descriptionLabel={describe(codes.map(spellOut))}
        choices={[{ text: continue_caps, onPress: leave }]}
      />
      <MultipleChoiceDialog
        visible={stage === 'Failed' && !isTold}
        onClose={hide}
        closeOnOutsidePress={false}
        title={localeStrings.error_updating_code_title}
        description={obstacle || refusal || localeStrings.error_updating_code_description}
        choices={[{ text: try_again_caps, onPress: () => unavailableHubOffline(() => unavailableOffline(tryAgain)) }]}
        showCancel
        cancelText={localeStrings.use_old_code}
        onCancel={leave}
      />
    </>
  )
}

const isOutcome = (stage: CheckingState) => stage === 'Success' || stage === 'Failed'

/**
 * Two codes get the sentence with two slots; any other number is joined by spaces into one, so
 * ['1234'] gives '1234'. It runs a second time on spelled out codes for the label that a screen
 * reader reads.
 */
function describe(codes: readonly string[]) {
  const { formatString, both_codes_success, default_code_success } = localeStrings
  return codes.length === 2
    ? formatString(both_codes_success, ...codes)
    : formatString(default_code_success, codes.join(' '))
}
