import { getDefaultStore } from 'jotai'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { hasLeftTfaChannel } from '../../app/store/atoms/twoFactor'
import { socket } from './service'
import { setTfaEnabled } from './twoFactorFlags'

/** "unanswered": no socket, or no answer within ten seconds. An answer that comes later still counts. */
type TfaOutcome = 'accepted' | 'refused' | 'unanswered'

/** What the platform proposes for the next enrolment. Like the codes it is never stored. */
let secret: string | undefined = ''
let recoveryCodes: string[] = []
let isTfaEnabled = false

export const getTfaSecret = () => secret
export const getTfaRecoveryCodes = () => recoveryCodes
export const getIsTfaEnabled = () => isTfaEnabled

// All of it belongs to the resident who signs out.
getDefaultStore().sub(AuthAtom, () => {
  if (getDefaultStore().get(AuthAtom) === 'AUTHENTICATED') return
  secret = ''
  recoveryCodes = []
  isTfaEnabled = false
  hasLeftTfaChannel()
})

/** Asks whether two-factor authentication is on, and for the secret of an enrolment. */
export const joinTfaChannel = () =>
  ask('eligibility', {}, async (answer: { secret?: string; tfa_enabled?: boolean }) => {
    secret = answer.secret
    isTfaEnabled = Boolean(answer.tfa_enabled)
    await setTfaEnabled(isTfaEnabled)
    return 'accepted'
  })

/** `token` is the one-time code that the resident typed. Accepted, it leaves new recovery codes. */
export const activateTFA = (token: string) =>
  ask('activate', { secret, token }, async (answer: { error?: unknown; recovery_codes?: string[] }) => {
    if (answer.error) return 'refused'
    recoveryCodes = answer.recovery_codes ?? []
    await setTfaEnabled(true)
    return 'accepted'
  })

export const deactivateTFA = (token: string) =>
  ask('deactivate', { token }, async (answer: { error?: unknown; secret?: string }) => {
    if (answer.error) return 'refused'
    secret = answer.secret || secret
    await setTfaEnabled(false)
    return 'accepted'
  })

/** The topic answers by an event of its own, not by a reply. A channel joins once, so each question takes a new one. */
async function ask<Answer>(
  question: 'eligibility' | 'activate' | 'deactivate',
  details: object,
  onAnswer: (answer: Answer) => Promise<TfaOutcome>,
): Promise<TfaOutcome> {
  const channel = socket?.channel('two_factor_auth')
  if (!channel) return 'unanswered'
  return new Promise((resolve) => {
    const timer = setTimeout(() => {
      resolve('unanswered')
      // Joining later, with the connection back, would ask again and put an end to a newer question.
      if (channel.state === 'joined') channel.onError(() => void channel.leave())
      else channel.leave()
    }, 10_000)
    channel.on(`${question}_results`, (answer: Answer) => {
      clearTimeout(timer)
      channel.leave()
      resolve(onAnswer(answer))
    })
    channel.join().receive('ok', () => channel.push(question, details))
  })
}
