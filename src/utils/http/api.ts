import type { AxiosRequestConfig } from 'axios'
import { createSharedSending } from '../sharedSending'
import { anyAnswer, type Answer } from './answers'
import { authenticated, hadOutdatedToken } from './authenticated'
import { createKeptBackError } from './failures'
import { defaultTimeLimit, limited } from './limits'
import { readPatiently } from './patience'
import { getSessionSignal } from './session'

interface Config extends Omit<AxiosRequestConfig, 'url' | 'method' | 'data'> {
  /** For what moves something in the home: when it is too late to send it (`Date.now()`). */
  leaveBy?: number
  /** Asked when everything before it, such as a new access token, is there: what has been taken back stays here. */
  isWanted?: () => boolean
  /** Milliseconds for the answer alone. `timeout` also counts what comes before, such as a new access token. */
  answerWithin?: number
}
/** `timeout` in milliseconds. */
export type ReadOptions = Pick<Config, 'signal' | 'timeout'>

type Request = Config & Pick<AxiosRequestConfig, 'url' | 'method' | 'data'>

/** Milliseconds for which a resident stands at the door that is to open. */
const DOOR_HOLDS_FOR = 15_000

/** For what may open a door, which must not happen when nobody stands there any more, whatever has held it up. */
export const whileAtTheDoor = (tappedAt: number) => ({ leaveBy: tappedAt + DOOR_HOLDS_FOR, timeout: DOOR_HOLDS_FOR })

/**
 * Android stops the timers of an app that is left, but not its requests: a door could open a minute after the tap. So the
 * phone keeps the time limit, too, longer by these milliseconds: when the app's own ends the request, it is known why.
 */
const LONGER_ON_PHONE = 1000

/** A page that is closed takes its requests with it, but who taps "Lock" and leaves counts on a locked door. */
export const outlastingThePage = { fetchOptions: { keepalive: true } }

async function send<Reply>({ leaveBy = Infinity, isWanted, answerWithin, signal: givenSignal, ...request }: Request) {
  const { method, timeout = defaultTimeLimit(method) } = request
  const limitOnPhone = answerWithin ?? timeout + LONGER_ON_PHONE
  return limited(timeout, [givenSignal, getSessionSignal()], async (signal) => {
    const attempt = async () => {
      const client = await authenticated()
      if (Date.now() > leaveBy || isWanted?.() === false) throw createKeptBackError()
      const { data } = await client.request<Reply>({ ...request, timeout: limitOnPhone, signal })
      return data
    }
    try {
      return await attempt()
    } catch (error) {
      if (await hadOutdatedToken(error)) return attempt()
      throw error
    }
  })
}

const write =
  (method: 'post' | 'put' | 'patch') =>
  async <Reply>(url: string, data: unknown, answer: Answer<Reply>, config?: Config) =>
    answer(await send<unknown>({ ...config, method, url, data }))

const sendOnce = createSharedSending<string, unknown>()

/**
 * For a new record: who leaves a form that hangs and fills it in again in the same way waits for the same answer, and makes
 * no second one.
 */
const create = async <Reply>(url: string, data: unknown, answer: Answer<Reply>) =>
  answer(await sendOnce(`${url} ${JSON.stringify(data)}`, () => send<unknown>({ method: 'post', url, data })))

/** A page of text, such as a hotel's log-in, is no answer to a read either: what is held stays. */
const get = <Reply>(url: string, config?: Config) =>
  readPatiently(`${url} ${JSON.stringify(config?.params)}`, async (limit) => {
    const reply = await send<Reply>({ ...config, timeout: config?.timeout ?? limit, method: 'get', url })
    anyAnswer(reply)
    return reply
  })

/**
 * The signed-in resident's requests to the platform. Each resolves with what the reply holds, and ends: reads after 10 s
 * without an answer, slow ones later, others after 60 s, or after `timeout`. Whatever writes names its answer.
 */
export const api = {
  get,
  create,
  post: write('post'),
  put: write('put'),
  patch: write('patch'),
  delete: async <Reply>(url: string, answer: Answer<Reply>, config?: Config) =>
    answer(await send<unknown>({ ...config, method: 'delete', url })),
}
