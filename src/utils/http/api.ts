import type { AxiosRequestConfig } from 'axios'
import { createSharedSending } from '../sharedSending'
import { anyAnswer, type Answer } from './answers'
import { authenticated, hadOutdatedToken } from './authenticated'
import { createKeptBackError } from './failures'
import { defaultTimeLimit, limited } from './limits'
import { readPatiently } from './patience'
import { getSessionSignal } from './session'

interface Config extends Omit<AxiosRequestConfig, 'url' | 'method' | 'data'> {
  /** The time (`Date.now()`) after which the request isn't sent any more: for commands that move something in the home. */
  leaveBy?: number
  /** Asked right before sending, after a wait for a new access token, say. A request that isn't wanted any more isn't sent. */
  isWanted?: () => boolean
  /** Milliseconds for the answer alone. `timeout` also counts what comes before, such as a new access token. */
  answerWithin?: number
}
/** `timeout` in milliseconds. */
export type ReadOptions = Pick<Config, 'signal' | 'timeout'>

type Request = Config & Pick<AxiosRequestConfig, 'url' | 'method' | 'data'>

/** Milliseconds after the tap for which the resident can be expected to stand at the door. */
const DOOR_HOLDS_FOR = 15_000

/** The time limits of a command that may open a door: held up for longer, the door would open with nobody standing there. */
export const whileAtTheDoor = (tappedAt: number) => ({ leaveBy: tappedAt + DOOR_HOLDS_FOR, timeout: DOOR_HOLDS_FOR })

/**
 * Android stops the timers of an app that is left, but not its requests: a door could open a minute after the tap. So the
 * request has a time limit of its own, too. That is longer by these milliseconds, so that the app's timer mostly ends the
 * request: the error then says that the answer took too long.
 */
const LONGER_ON_PHONE = 1000

/** Lets a request go on when its page in the browser is closed: whoever taps "Lock" and leaves counts on a locked door. */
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
 * For a new record. Whoever leaves a form whose request hangs, and sends the same again, gets the answer to the first request:
 * no second record is made.
 */
const create = async <Reply>(url: string, data: unknown, answer: Answer<Reply>) =>
  answer(await sendOnce(`${url} ${JSON.stringify(data)}`, () => send<unknown>({ method: 'post', url, data })))

/** Fails when the reply is a web page, such as the log-in page of a hotel's network: the cached data then stays. */
const get = <Reply>(url: string, config?: Config) =>
  readPatiently(`${url} ${JSON.stringify(config?.params)}`, async (limit) => {
    const reply = await send<Reply>({ ...config, timeout: config?.timeout ?? limit, method: 'get', url })
    anyAnswer(reply)
    return reply
  })

/**
 * The signed-in resident's requests to the platform. Each resolves with the data of the reply. Without an answer a read fails
 * after 10 s, or later where the last answer was slow, and a write after 60 s; `timeout` sets another limit. A write names the
 * answer that it expects.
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
