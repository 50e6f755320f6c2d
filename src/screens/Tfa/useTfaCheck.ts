import { useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { hasJoinedTfaChannel, joinedTfaChannelAtom, tfaSecretAtom } from '../../app/store/atoms/twoFactor'
import { joinTfaChannel } from '../../utils/socket'

/** Asks the platform once for each signed-in resident whether two-factor authentication is on. */
export function useTfaCheck() {
  const hasJoined = useAtomValue(joinedTfaChannelAtom)
  const isConnected = useAtomValue(socketConnectedAtom)
  useEffect(() => {
    if (!hasJoined && isConnected) void check()
  }, [hasJoined, isConnected])
}

async function check() {
  if ((await joinTfaChannel()) === 'accepted') hasJoinedTfaChannel()
}

/** What the authenticator app needs for the next enrolment; asked for until it is there. */
export function useTfaSecret() {
  const secret = useAtomValue(tfaSecretAtom)
  const isConnected = useAtomValue(socketConnectedAtom)
  useEffect(() => {
    if (secret || !isConnected) return
    void check()
    const timer = setInterval(() => void check(), 10_000)
    return () => clearInterval(timer)
  }, [secret, isConnected])
  return secret
}
