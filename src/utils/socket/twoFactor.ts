import { getDefaultStore } from 'jotai'
import type { Channel, Push } from 'phoenix'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { hasLeftTfaChannel, tfaRecoveryCodesAtom, tfaSecretAtom } from '../../app/store/atoms/twoFactor'
import { socket } from './service'
import { setTfaEnabled } from './twoFactorFlags'

/** "unanswered": no socket, or no answer within ten seconds. An answer that comes later still counts. */
export type TfaOutcome = 'accepted' | 'refused' | 'unanswered'

interface Answers {
  eligibility: { secret?: string; tfa_enabled?: boolean }
  activate: { error?: unknown; recovery_codes?: string[] }
  deactivate: { error?: unknown; secret?: string }
}
type Question = keyof Answers

const store = getDefaultStore()
let isTfaEnabled = false

export const getTfaSecret = () => store.get(tfaSecretAtom)
export const getTfaRecoveryCodes = () => store.get(tfaRecoveryCodesAtom).codes
export const getIsTfaEnabled = () => isTfaEnabled

// All of it belongs to the resident who signs out.
store.sub(AuthAtom, () => {
  if (store.get(AuthAtom) === 'AUTHENTICATED') return
  store.set(tfaSecretAtom, '')
  store.set(tfaRecoveryCodesAtom, { codes: [], areSeen: true })
  isTfaEnabled = false
  hasLeftTfaChannel()
})

/** Asks whether two-factor authentication is on, and for the secret of an enrolment. */
export const joinTfaChannel = () => ask('eligibility', {})

/** `token` is the one-time code that the resident typed. Accepted, it leaves new recovery codes. */
export async function activateTFA(token: string): Promise<TfaOutcome> {
  const secret = getTfaSecret()
  return secret ? ask('activate', { secret, token }) : 'unanswered'
}

export const deactivateTFA = (token: string) => ask('deactivate', { token })

/** What each answer changes, whenever it comes. */
const take: { [Asked in Question]: (answer: Answers[Asked]) => Promise<TfaOutcome> } = {
  async eligibility({ secret = '', tfa_enabled }) {
    store.set(tfaSecretAtom, secret)
    isTfaEnabled = Boolean(tfa_enabled)
    await setTfaEnabled(isTfaEnabled)
    return 'accepted'
  },
  async activate({ error, recovery_codes = [] }) {
    if (error) return 'refused'
    store.set(tfaRecoveryCodesAtom, { codes: recovery_codes, areSeen: false })
    await setTfaEnabled(true)
    return 'accepted'
  },
  async deactivate({ error, secret }) {
    if (error) return 'refused'
    if (secret) store.set(tfaSecretAtom, secret)
    await setTfaEnabled(false)
    return 'accepted'
  },
}

/** The topic answers by events of its own, not by replies: the channel stays until the last answer is there. */
let current: { channel: Channel; joining: Push } | undefined
const due = new Map<Question, (outcome: Promise<TfaOutcome>) => void>()

async function ask(question: Question, details: object): Promise<TfaOutcome> {
  const topic = openTopic()
  if (!topic) return 'unanswered'
  return new Promise((resolve) => {
    let isSent = false
    const timer = setTimeout(() => {
      resolve('unanswered')
      isSent = true // What the connection came too late for is not asked afterwards.
    }, 10_000)
    const earlier = due.get(question)
    due.set(question, (outcome) => {
      earlier?.(outcome)
      clearTimeout(timer)
      resolve(outcome)
    })
    // The client calls this again after each reconnection.
    topic.joining.receive('ok', () => {
      if (!isSent) topic.channel.push(question, details)
      isSent = true
    })
  })
}

/** One channel for all questions: joining a second time would put an end to the first one's answers. */
function openTopic() {
  const state = current?.channel.state
  if (state === 'joined' || state === 'joining') return current
  leaveTopic()
  const channel = socket?.channel('two_factor_auth')
  if (!channel) return undefined
  const listen = <Asked extends Question>(question: Asked) =>
    channel.on(`${question}_results`, (answer: Answers[Asked]) => {
      const outcome = take[question](answer)
      due.get(question)?.(outcome)
      due.delete(question)
      if (!due.size) leaveTopic()
    })
  listen('eligibility')
  listen('activate')
  listen('deactivate')
  current = { channel, joining: channel.join() }
  return current
}

function leaveTopic() {
  current?.channel.leave()
  current = undefined
  due.clear()
}
