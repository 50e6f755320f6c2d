import { createEffectStore } from '@habitra/hooks'
import { isEqual, otherwise } from '@habitra/utils'
import { AppState } from 'react-native'
import type { DeviceStateOptions } from '../config/options'
import type { DeviceAttributeUpdate, DeviceRecord } from '../utils/records'
import {
  createDeviceState,
  defaultTimeout,
  deviceReducer,
  type DeviceCommandMeta,
  type DeviceEffect,
  type DeviceStateEvent,
} from './deviceReducer'
import type { DeviceScheduledMessage } from './scheduledMessage'

/** Sends a command. Resolving with null says that nothing had to be sent, so that no answer will come. */
export type DeviceMutate = (variables: { id: number; attributes: DeviceAttributeUpdate[] }) => Promise<unknown>

/** A command as an observer sees it. */
export type DeviceCommand = { device: DeviceRecord; attributes: DeviceAttributeUpdate[]; meta?: DeviceCommandMeta }

export type DeviceMessaging = {
  /** May return a function that withdraws the message, for when it is outdated. */
  onMessage?: (message: string, level: 'error' | 'warning') => (() => void) | void
  onScheduleMessage?: (id: number, date: Date, message: string, priority: DeviceScheduledMessage['priority']) => void
  onCancelMessage?: (id: number) => void
  /** The newest record of a device, for a card that gets no records any more because it is gone or not drawn. */
  getDevice?: (id: number) => DeviceRecord | undefined
}

/** What surrounds a machine. */
export type DeviceHost = DeviceMessaging & {
  device: DeviceRecord
  options?: DeviceStateOptions | null
  mutate: DeviceMutate
  /** When the promise fails, the card stops waiting without a message: the resident has been told by then. */
  pause?: (request: { enabled: boolean; deviceTypes: string[] }) => unknown
  configurePause?: (device: DeviceRecord) => unknown
  onMutate?: (command: DeviceCommand) => void
}

/** One function for each mounted card, which sends the command that the card still holds back for further taps. */
const senders = new Set<() => void>()

/** Has all cards send what they still hold back, for an action that must come after it. Calls their `mutate` on the spot. */
export const sendWaitingCommands = () => senders.forEach((send) => send())

/**
 * One device on one card. The card shows a command as soon as it is given, until the platform reports the device anew, refuses
 * the command or takes too long.
 */
export function createDeviceMachine(initialHost: DeviceHost) {
  let host = initialHost
  let synced = toReport(host.device)
  let mounted = false
  let commands = 0
  let withdrawMessage: (() => void) | void
  let waiting:
    | { command: number; timer: ReturnType<typeof setTimeout>; send: () => void; attributes: DeviceAttributeUpdate[] }
    | undefined
  /** The last command that has set an attribute, by the attribute's name. */
  const lastCommands = new Map<string, number>()

  const store = createEffectStore(createDeviceState(host.device, host.options ?? {}), deviceReducer, runEffect)

  /** An observer that fails, such as analytics, must not keep the card from sending a command. */
  const handle = (event: DeviceStateEvent) => {
    try {
      store.dispatch(event)
    } catch (error) {
      console.error('[device] an effect failed', error)
    }
  }

  const dispatch = (event: DeviceStateEvent) => {
    if (mounted) handle(event)
  }

  function runEffect(effect: DeviceEffect) {
    switch (effect.type) {
      case 'mutate':
        sendLater(effect.attributes)
        withdrawMessage?.()
        return host.onMutate?.({ device: host.device, attributes: effect.attributes, meta: effect.meta })
      case 'pause':
        return switchPause(effect.paused)
      case 'configurePause':
        return void host.configurePause?.(host.device)
      case 'scheduleMessage':
        return host.onScheduleMessage?.(effect.id, effect.date, effect.message, effect.priority)
      case 'cancelMessage':
        return host.onCancelMessage?.(effect.id)
      case 'showMessage':
        withdrawMessage = host.onMessage?.(effect.message, effect.level)
        return
      case 'withdrawMessage':
        return withdrawMessage?.()
      case 'timeout':
        return timerEffectFn(host.options?.timeout ?? defaultTimeout, () => {
          catchUp()
          if (!store.getState().isLoading) return
          if (mounted || isSilent(host.getDevice?.(host.device.id))) handle({ type: 'timeoutElapsed' })
        })
      default:
        return otherwise(effect, undefined)
    }
  }

  function switchPause(enabled: boolean) {
    // Away mode sets values of its own, which a command that is still held back would undo. If away mode is refused, what
    // no later command has set is sent after all.
    const held = enabled ? waiting : undefined
    if (held) {
      clearTimeout(held.timer)
      waiting = undefined
    }
    const request = async () => host.pause?.({ enabled, deviceTypes: [host.device.type] })
    request().catch(() => {
      const unchanged = held?.attributes.filter(({ name }) => lastCommands.get(name) === held.command)
      if (unchanged?.length) {
        sendLater(unchanged)
        sendNow()
      }
      if (store.getState().desiredPaused === enabled) handle({ type: 'nothingSent' })
    })
  }

  /** Whether the device has reported nothing since the card last got its record. */
  const isSilent = (device?: DeviceRecord) => device && isEqual(toReport(device), synced)

  /** Taps in quick succession become one request, with the last wish for each attribute. */
  function sendLater(wishes: DeviceAttributeUpdate[]) {
    const { device, mutate, options } = host
    // Adds the states that are still held back. If the device was reported anew since, the card has forgotten them, and they
    // are missing in `wishes`.
    const isRenewed = ({ name }: DeviceAttributeUpdate) => wishes.some((wish) => wish.name === name)
    const attributes = [...(waiting?.attributes.filter((wish) => !isRenewed(wish)) ?? []), ...wishes]
    const command = ++commands
    for (const { name } of attributes) lastCommands.set(name, command)
    const isLatestWish = ({ name }: DeviceAttributeUpdate) => lastCommands.get(name) === command
    const request = async () => mutate({ id: device.id, attributes })
    const send = () => {
      waiting = undefined
      request().then(
        // The card goes on waiting for a later command.
        (result) => result === null && command === commands && handle({ type: 'nothingSent' }),
        (error) => {
          catchUp()
          // Where later commands have set all of it anew, nobody needs to know. `handle`, and not `dispatch`: a refusal is
          // reported even when the card is gone.
          if (attributes.some(isLatestWish))
            handle({ type: 'mutationFailed', payload: { message: String(error?.message ?? error) } })
        },
      )
    }
    clearTimeout(waiting?.timer)
    if (options?.debounceMutation === false) return send()
    waiting = { command, timer: setTimeout(send, options?.debounceMutation || 350), send, attributes }
  }

  function sync(device: DeviceRecord) {
    const next = toReport(device)
    if (isEqual(next, synced)) return
    synced = next
    dispatch({ type: 'serverSync', payload: device })
  }

  /** Phones don't draw a card below two other screens: the device may have answered without the card having heard of it. */
  function catchUp() {
    const latest = mounted && host.getDevice?.(host.device.id)
    if (latest) sync(latest)
  }

  const sendNow = () => {
    if (!waiting) return
    clearTimeout(waiting.timer)
    waiting.send()
  }

  return {
    getState: store.getState,
    subscribe: store.subscribe,
    dispatch,
    connect: (nextHost: DeviceHost) => {
      host = nextHost
    },
    sync,
    /** Returns a function that ends the card. It sends a command that is still held back: the card has shown it as given. */
    start: () => {
      mounted = true
      // Android stops the timers of an app that is left: the command would go out only when the app is opened again.
      const leaving = AppState.addEventListener('change', sendNow)
      senders.add(sendNow)
      return () => {
        mounted = false
        leaving.remove()
        senders.delete(sendNow)
        sendNow()
      }
    },
  }
}

/** The record without what is no news of the device: the states that are yet to come, and the name, which some cards lack. */
const toReport = (device: DeviceRecord): DeviceRecord => ({
  ...device,
  name: '',
  attributes: device.attributes?.map((attribute) => ({
    ...attribute,
    pending_state: null,
    pending_state_requested_at: null,
  })),
})

/**
 * A timer that runs only while the app is in front, and starts anew each time the resident comes back. In the background the
 * app hears nothing of the devices, and would call an answer late that has long been there.
 */
function timerEffectFn(time: number, callback: () => void) {
  let timer = setTimeout(callback, time)
  const changes = AppState.addEventListener('change', (status) => {
    clearTimeout(timer)
    if (status === 'active') timer = setTimeout(callback, time)
  })
  return () => {
    clearTimeout(timer)
    changes.remove()
  }
}
