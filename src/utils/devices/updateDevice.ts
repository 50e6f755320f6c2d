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

/** Sends the device a command (`attributes`), after its earlier commands, or gives it a new name. */
export const updateDevice = ({ id, attributes, name }: DeviceChanges & { id: number }) =>
  attributes ? queueOf(id).send(attributes) : patchDevice(id, { name }, outlastingThePage)

/** The states that the device was sent and hasn't reported yet. */
export const getUnansweredAttributes = (id: number) => queues.get(id)?.getUnanswered() ?? []

type SceneCommands = readonly { id: number; attributes: DeviceAttributeUpdate[] }[]

/**
 * Plays a scene once all commands that were given before have gone out, also those that a card still holds back: a late
 * "Unlock" must not undo "Good Night". When the platform's scene turns out to set other states than `states`, `play` hands
 * them to `correct`.
 */
export async function letSceneFollow<Reply>(
  states: SceneCommands,
  play: (correct: (held: SceneCommands) => void) => Promise<Reply>,
) {
  sendWaitingCommands()
  // The cards' commands reach the queues by way of promises, which have all run when the next timer does.
  await new Promise((resolve) => setTimeout(resolve))
  await Promise.all(states.map(({ id }) => queueOf(id).whenIdle()))
  const noted: { id: number; attributes: DeviceAttributeUpdate[] }[] = []
  const note = (commands: SceneCommands, askedAt?: number) => {
    commands.forEach(({ id, attributes }) => queueOf(id).note(attributes, askedAt))
    noted.push(...commands)
  }
  note(states)
  const askedAt = Date.now()
  // States that were noted above aren't noted again: a state that the device has taken on by now would count as older than the
  // scene, and a late "Unlock" could undo it.
  const isNews = (command: SceneCommands[number]) => !states.some((known) => isEqual(known, command))
  try {
    return await play((held) => note(held.filter(isNews), askedAt))
  } catch (error) {
    noted.forEach(({ id, attributes }) => queueOf(id).doubt(attributes))
    throw error
  }
}

/** Milliseconds after a tap for which "Lock" and the like may still be sent: whoever has left counts on a locked door. */
const TAP_HOLDS_FOR = 30_000
const ANSWER_LIMIT = 15_000

/**
 * How a command is sent. A command that opens a door is given up when it hangs, or the door would open later. A browser can't
 * give up a request that outlasts the page, so such a command outlasts it only when the resident has already left the page.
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
