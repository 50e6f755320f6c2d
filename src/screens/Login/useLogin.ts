import { useEffect, useRef, useState } from 'react'
import { useDialog } from '../../components/DialogQueue'
import type { BiometryType } from '../../utils/biometrics'
import { useSetStaySignedIn } from '../../utils/startUp'
import { createChallenge, signIn, type LoginFormValues } from './signIn'

interface LoginOptions {
  /** Off where the screen itself has asked whether to sign in by face or finger. */
  offersBiometrics?: boolean
}

/** Signs a resident in. The caller draws an `MfaPrompt` with `multifactorPrompt`: accounts with two factors need it. */
export function useLogin({ offersBiometrics = true }: LoginOptions = {}) {
  const { confirm } = useDialog()
  const { mutateAsync: setStaySignedIn } = useSetStaySignedIn()
  const [challenge, setChallenge] = useState<ReturnType<typeof createChallenge>>()
  const attempt = useRef<AbortController>(undefined)
  useEffect(() => () => attempt.current?.abort(), [])

  const askForCode = async (...question: Parameters<typeof createChallenge>) => {
    const challenge = createChallenge(...question)
    setChallenge(challenge)
    attempt.current?.signal.addEventListener('abort', challenge.cancel)
    const close = () => setChallenge(undefined)
    challenge.outcome.then(close, close)
    return challenge.outcome
  }
  const offerBiometrics = async (type: BiometryType) => {
    if (!offersBiometrics) return true
    const answer = confirm({ ...offers[type], confirmText: 'Enable', cancelText: 'Not Now', delay: 1000 })
    // Leaving the screen counts as a no: otherwise the open question would disturb the next sign-in.
    const left = new Promise<false>((resolve) =>
      attempt.current?.signal.addEventListener('abort', () => resolve(false)),
    )
    return Promise.race([answer, left])
  }

  return {
    login: (values: LoginFormValues) => {
      attempt.current = new AbortController()
      return signIn(values, { signal: attempt.current.signal, askForCode, offerBiometrics, setStaySignedIn })
    },
    multifactorPrompt: {
      visible: challenge !== undefined,
      onSubmit: async ({ code }: { code: string }) => (await challenge?.answer(code)) ?? false,
      onCancel: () => challenge?.cancel(),
    },
  }
}

/** The offer is in English only, like the phone's own prompt that follows. */
const offers: Record<BiometryType, { title: string; description: string }> = {
  FaceID: { title: 'Use FaceID?', description: 'Would you like to use FaceID to save your login?' },
  Fingerprint: {
    title: 'Use Fingerprint?',
    description: 'Would you like to use your fingerprint to save your login?',
  },
  TouchID: { title: 'Use TouchID?', description: 'Would you like to use TouchID to save your login?' },
}
