import { getDeviceAttribute, type DeviceRecord } from '@habitra/device-kit'
import { wait } from '@habitra/utils'
import { AppState } from 'react-native'
import { appState } from '../../bridges/appState'
import { updateDevice } from '../devices'
import { isUnanswered } from '../http'
import { unitChannel } from '../socket'
import { readSurely } from '../sureWrites'
import { within } from '../timeLimit'
import { onAttributeChange, patchesAreEqual, type AttributePush, type Patches } from './patches'

export interface AwayChange {
  /** As they were before. */
  devices: DeviceRecord[]
  /** What away mode changes. */
  patches: Patches
  /** Reads the devices anew. */
  read: () => Promise<DeviceRecord[]>
}

/** Milliseconds for which the devices have time to do what they are told. */
const PATIENCE = 10_000
/** How often they are read once the app has been left. A phone lets it go on for some seconds, but stops its timers. */
const LAST_READS = 100

/** Returns what has failed by then: one device that hangs must not leave the others half away for long. */
async function send(patches: Patches): Promise<unknown[]> {
  const commands = Object.entries(patches).map(
    ([id, attributes]) => attributes?.length && updateDevice({ id: Number(id), attributes }),
  )
  const outcomes = await within(PATIENCE, Promise.allSettled(commands)).catch(() => [])
  return outcomes.flatMap((outcome) => (outcome.status === 'rejected' ? [outcome.reason] : []))
}

/** Done when the devices themselves report their away values: the reply to a command only says that it was taken. */
export async function setAwayValues({ patches, read }: AwayChange) {
  let patchesDone: Patches = {}
  const onFoundUpdate = (confirmed: Patches) => {
    patchesDone = { ...patchesDone, ...confirmed }
  }
  const channel = unitChannel
  const listener = channel?.on('attribute_state', (resp: AttributePush) =>
    onAttributeChange({ resp, onFoundUpdate, patchesDone, patchesTodo: patches }),
  )
  const areAway = async () => (await read()).every((device) => isAt(device, patches[device.id]))
  // Whoever leaves home puts the phone away: away mode must not wait for the return.
  let readsLeft = AppState.currentState === 'background' ? LAST_READS : 0
  let goOn = () => {}
  const stopFollowing = appState.onChange((status) => {
    if (status !== 'background') return
    readsLeft = LAST_READS
    goOn()
  })
  try {
    const failures = await send(patches)
    // A device that has been refused its values won't report them.
    const refusal = failures.find((error) => !isUnanswered(error))
    if (refusal) throw refusal
    const deadline = Date.now() + PATIENCE
    while (!patchesAreEqual(patches, patchesDone)) {
      if (Date.now() > deadline) {
        // Without the socket nobody has told what the devices did.
        if (await readSurely(areAway)) return
        throw new Error('Unable to set Away Mode')
      }
      if (readsLeft > 0) {
        readsLeft -= 1
        if (await areAway().catch(() => false)) return
      } else {
        await Promise.race([wait(200), new Promise<void>((resolve) => (goOn = resolve))])
      }
    }
  } finally {
    stopFollowing()
    channel?.off('attribute_state', listener)
  }
}

const isAt = ({ attributes }: DeviceRecord, patch: Patches[string] = []) =>
  patch.every(({ name, state }) => getDeviceAttribute(name, attributes) === state)

const hasAny = (device: DeviceRecord, patch: Patches[string] = []) => patch.some((update) => isAt(device, [update]))

/**
 * The devices get back what they had, but for what somebody else has changed since. Resolves once they are sent it, which
 * `answers` waits for.
 */
export async function takeAwayValuesBack(change: AwayChange) {
  const latest = await change.read().catch(() => undefined)
  const former = getChanged(change).map((before) => {
    const now = find(latest, before.id) ?? before
    return [before.id, isSetByOthers(before, now) ? [] : getFormerStates(before, now, change.patches[before.id])]
  })
  return { answers: send(Object.fromEntries(former)) }
}

/** The devices that may have kept an away value. `isWanted` tells whether that still matters. */
export async function findLeftAway(change: AwayChange, isWanted: () => boolean) {
  let latest: DeviceRecord[] | undefined
  const deadline = Date.now() + PATIENCE
  for (;;) {
    latest = await change.read().catch(() => latest)
    if (!isWanted()) return []
    const remaining = getChanged(change).filter((before) => {
      const now = find(latest, before.id)
      return !now || (!isSetByOthers(before, now) && hasAny(now, change.patches[before.id]))
    })
    if (remaining.length === 0 || Date.now() > deadline) return remaining
    await wait(2000)
  }
}

const getChanged = ({ devices, patches }: AwayChange) => devices.filter(({ id }) => patches[id])

const find = (devices: DeviceRecord[] | undefined, id: number) => devices?.find((device) => device.id === id)

/** Somebody else has switched away mode on meanwhile. */
const isSetByOthers = (before: DeviceRecord, now: DeviceRecord) => now.paused && !before.paused

const getPendingState = (name: string, { attributes }: DeviceRecord) =>
  attributes?.find((attribute) => attribute.name === name)?.pending_state

function getFormerStates(before: DeviceRecord, now: DeviceRecord, patch: Patches[string] = []) {
  return patch.flatMap(({ name, state }) => {
    const read = getDeviceAttribute(name, before.attributes)
    const former = getPendingState(name, before) || read
    // What a device hasn't taken yet it may still take.
    const ours = [read, former, state]
    const told = getPendingState(name, now) || state
    const isOurs = ours.includes(told) && ours.includes(getDeviceAttribute(name, now.attributes))
    return former && isOurs ? { name, state: former } : []
  })
}
