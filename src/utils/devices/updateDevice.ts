import { sendWaitingCommands, type DeviceAttributeUpdate, type DeviceRecord } from '@habitra/device-kit'
import { isEqual } from '@habitra/utils'
import { AppState } from 'react-native'
import { appState } from '../../bridges/appState'
import { answerWith, api, apiPath, outlastingThePage, whileAtTheDoor } from '../http'
import { client } from '../queryClient'
import { opens } from './attributes'
import { createCommandQueue } from './commandQueue'
import { devicesQueryKey } from './queryKeys'
import { isReadable, transformDevice } from './transformDevice'
import type { ApiDevice } from './types'

interface DeviceChanges {
  attributes?: DeviceAttributeUpdate[]
  name?: string
}

/** Sends a command (`attributes`), after those that were given to the device before, or a new name. */
export const updateDevice = ({ id, attributes, name }: DeviceChanges & { id: number }) =>
  attributes ? queueOf(id).send(attributes) : patchDevice(id, { name }, outlastingThePage)

/** What the device was sent and hasn't answered yet: it will soon read so. */
export const getUnansweredAttributes = (id: number) => queues.get(id)?.getUnanswered() ?? []

type SceneCommands = readonly { id: number; attributes: DeviceAttributeUpdate[] }[]

/**
 * Plays a scene, which the platform carries out itself, once the commands given before have gone out: an "Unlock" that
 * waits, be it on its card, must not undo "Good Night". `play` gets a function to call when the scene turns out to set
 * other states.
 */
export async function letSceneFollow<Reply>(
  states: SceneCommands,
  play: (correct: (held: SceneCommands) => void) => Promise<Reply>,
) {
  sendWaitingCommands()
  // They come to their queues by promises, which have all run when the next timer does.
  await new Promise((resolve) => setTimeout(resolve))
  await Promise.all(states.map(({ id }) => queueOf(id).whenIdle()))
  const noted: { id: number; attributes: DeviceAttributeUpdate[] }[] = []
  const note = (commands: SceneCommands, askedAt?: number) => {
    commands.forEach(({ id, attributes }) => queueOf(id).note(attributes, askedAt))
    noted.push(...commands)
  }
  note(states)
  const askedAt = Date.now()
  // Noted anew, what the device has done by now would count as done before the scene: a late "Unlock" could undo it.
  const isNews = (command: SceneCommands[number]) => !states.some((known) => isEqual(known, command))
  try {
    return await play((held) => note(held.filter(isNews), askedAt))
  } catch (error) {
    noted.forEach(({ id, attributes }) => queueOf(id).doubt(attributes))
    throw error
  }
}

/** Milliseconds for which a tap holds that opens nothing: whoever has left after "Lock" counts on a locked door. */
const TAP_HOLDS_FOR = 30_000
const ANSWER_LIMIT = 15_000

/**
 * How a command is sent. What hangs on its way would open the door later, and is given up. A browser can't give up what
 * outlasts the page.
 */
export function getSending(tappedAt: number, attributes: DeviceAttributeUpdate[] = []) {
  const isOpening = attributes.some(opens)
  const outlasts = !isOpening || isLeft()
  const limits = isOpening
    ? whileAtTheDoor(tappedAt)
    : { leaveBy: tappedAt + TAP_HOLDS_FOR, answerWithin: ANSWER_LIMIT, timeout: TAP_HOLDS_FOR + ANSWER_LIMIT }
  return { ...limits, ...(outlasts && outlastingThePage) }
}

const isLeft = () => AppState.currentState === 'background'

const patchDevice = async (id: number, changes: DeviceChanges, options: Parameters<typeof api.patch>[3]) =>
  transformDevice(await api.patch(apiPath`/v2/devices/${id}`, changes, answerWith<ApiDevice>(isReadable), options))

const queues = new Map<number, ReturnType<typeof createCommandQueue<DeviceRecord>>>()

function queueOf(id: number) {
  const queue =
    queues.get(id) ??
    createCommandQueue({
      request: (attributes, { tappedAt, ...sending }) =>
        patchDevice(id, { attributes }, { ...getSending(tappedAt, attributes), ...sending }),
      getDevice: () => findDevice(id),
      isLeft,
    })
  queues.set(id, queue)
  return queue
}

const findDevice = (id: number) =>
  client
    .getQueriesData<DeviceRecord[]>({ queryKey: devicesQueryKey })
    .flatMap(([, devices]) => devices ?? [])
    .find((device) => device.id === id)

// The phone stops the timers of an app that is left, and a page that is hidden may be closed next.
appState.onChange((status) => {
  if (status === 'background') queues.forEach((queue) => queue.sendNow())
})
