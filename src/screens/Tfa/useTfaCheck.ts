import { useAtomValue } from 'jotai'
import { useEffect, useEffectEvent } from 'react'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import {
  hasJoinedTfaChannel,
  hasLeftTfaChannel,
  joinedTfaChannelAtom,
  tfaSecretAtom,
} from '../../app/store/atoms/twoFactor'
import { useMessageBanner } from '../../utils/banners'
import { getTfaEnabled, noticeLostRecoveryCodes } from '../../utils/socket'
import { localeStrings } from './strings'
import { joinTfaChannel } from './twoFactor'

/** Returns a function that asks the platform what holds, and resolves to whether two-factor authentication is on. */
export function useTfaQuestion() {
  const showMessage = useMessageBanner()
  return async () => {
    if ((await joinTfaChannel()) === 'accepted') hasJoinedTfaChannel()
    else hasLeftTfaChannel()
    if (await noticeLostRecoveryCodes())
      showMessage({ color: 'warning', text: localeStrings.codes_missing, dismissBelow: true })
    return getTfaEnabled()
  }
}

/** Asks the platform for each signed-in resident, until it has answered. */
export function useTfaCheck() {
  const hasJoined = useAtomValue(joinedTfaChannelAtom)
  const isConnected = useAtomValue(socketConnectedAtom)
  const check = useEffectEvent(useTfaQuestion())
  useEffect(() => {
    if (!hasJoined && isConnected) void check()
  }, [hasJoined, isConnected])
}

/** What the authenticator app needs for the next enrolment; asked for until it is there. */
export function useTfaSecret() {
  const secret = useAtomValue(tfaSecretAtom)
  const isConnected = useAtomValue(socketConnectedAtom)
  const check = useEffectEvent(useTfaQuestion())
  useEffect(() => {
    if (secret || !isConnected) return
    void check()
    const timer = setInterval(() => void check(), 10_000)
    return () => clearInterval(timer)
  }, [secret, isConnected])
  return secret
}
