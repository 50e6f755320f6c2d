import { getDefaultStore } from 'jotai'
import type { Channel, Push } from 'phoenix'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { hasLeftTfaChannel, tfaRecoveryCodesAtom, tfaSecretAtom } from '../../app/store/atoms/twoFactor'
import { listOf, toText } from '../../utils/readableRecords'
import { setRecoveryCodesDue, setTfaEnabled, socket } from '../../utils/socket'

/** "unanswered": no socket, or no answer within ten seconds. An answer that comes later still counts. */
export type TfaOutcome = 'accepted' | 'refused' | 'unanswered'

interface Answers {
  eligibility: { secret?: unknown; tfa_enabled?: boolean }
  activate: { error?: unknown; recovery_codes?: unknown[] | null }
  deactivate: { error?: unknown; secret?: unknown }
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
  if (!secret) return 'unanswered'
  void setRecoveryCodesDue(true)
  const outcome = await ask('activate', { secret, token })
  if (outcome === 'refused') void setRecoveryCodesDue(false)
  return outcome
}

export const deactivateTFA = (token: string) => ask('deactivate', { token })

/** What each answer changes, whenever it comes. */
const take: { [Asked in Question]: (answer: Answers[Asked]) => Promise<TfaOutcome> } = {
  async eligibility({ secret, tfa_enabled }) {
    store.set(tfaSecretAtom, toText(secret) ?? '')
    isTfaEnabled = Boolean(tfa_enabled)
    await setTfaEnabled(isTfaEnabled)
    if (!isTfaEnabled) await setRecoveryCodesDue(false) // The enrolment never arrived.
    return 'accepted'
  },
  async activate({ error, recovery_codes }) {
    if (error) return 'refused'
    const codes = listOf(recovery_codes).flatMap((code) => toText(code) ?? [])
    // Without any, `useTfaQuestion` tells that they are missing.
    if (codes.length) store.set(tfaRecoveryCodesAtom, { codes, areSeen: false })
    await setTfaEnabled(true)
    return 'accepted'
  },
  async deactivate({ error, secret }) {
    if (error) return 'refused'
    if (secret) store.set(tfaSecretAtom, toText(secret) ?? '')
    await setTfaEnabled(false)
    return 'accepted'
  },
}

/** The topic answers by events of its own, not by replies: the channel stays until the last answer is there. */
let current: { channel: Channel; joining: Push } | undefined

interface Due {
  question: Question
  settle: (outcome: TfaOutcome) => void
}
/** In the order of the questions, in which the answers come, too. */
let due: Due[] = []

async function ask(question: Question, details: object): Promise<TfaOutcome> {
  const topic = openTopic()
  if (!topic) return 'unanswered'
  return new Promise((resolve) => {
    let isSent = false
    const timer = setTimeout(() => {
      resolve('unanswered')
      isSent = true // What the connection came too late for is not asked afterwards.
    }, 10_000)
    const settle = (outcome: TfaOutcome) => {
      clearTimeout(timer)
      resolve(outcome)
    }
    const answer = { question, settle }
    due.push(answer)
    // The client calls this again after each reconnection, which no earlier answer outlives.
    topic.joining.receive('ok', () => {
      if (isSent) return strike(answer)
      topic.channel.push(question, details)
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
    channel.on(`${question}_results`, async (answer: Answers[Asked]) => {
      const waiting = due.filter((each) => each.question === question)
      strike(waiting[0])
      const outcome = await take[question](answer)
      // A late refusal is about an earlier code. What was accepted holds for whoever waits.
      const concerned = outcome === 'refused' ? waiting.slice(0, 1) : waiting
      concerned.forEach(({ settle }) => settle(outcome))
    })
  listen('eligibility')
  listen('activate')
  listen('deactivate')
  current = { channel, joining: channel.join() }
  return current
}

function strike(answer: Due | undefined) {
  due = due.filter((each) => each !== answer)
  if (!due.length) leaveTopic()
}

function leaveTopic() {
  current?.channel.leave()
  current = undefined
  due = []
}
