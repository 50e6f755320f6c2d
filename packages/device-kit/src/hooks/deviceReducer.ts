import type { EffectHandle, EffectQueue } from '@habitra/hooks'
import type { DeviceStateOptions } from '../config/options'
import { isSameReading, unusedSetpoints } from '../utils/attributes'
import type { DeviceAttribute, DeviceAttributeUpdate, DeviceRecord, DeviceUiControlOption } from '../utils/records'
import { updateDesiredAttributeValue, type DeviceAttributeValueUpdate } from './desiredAttributes'
import { createScheduledMessage, createScheduledMessageId, type DeviceScheduledMessage } from './scheduledMessage'

/** One device as the platform last reported it, and the command that it hasn't answered yet. */
export type DeviceState = {
  type: string
  paused: boolean
  /** Null until the device has been read. */
  currentAttributes: readonly DeviceAttribute[] | null
  isOnline: boolean | null
  /** Absent for devices on mains. */
  batteryLevel?: number
  timeoutAmount: number
  uiControlOptions?: readonly DeviceUiControlOption[]
  isLoading: boolean
  /** The last command's time has run out, and the device hasn't reported anything new since. */
  isOverdue?: boolean
  timeoutMessage?: string
  failureMessage?: string
  desiredAttributes?: readonly DeviceAttributeUpdate[]
  /** What the last command asked for, until the device reads so: it may still come true after the card has given up. */
  unansweredAttributes?: readonly DeviceAttributeUpdate[]
  /** `unansweredAttributes` of the commands before the last: the device may still answer them first. */
  earlierAttributes?: readonly DeviceState['unansweredAttributes'][]
  desiredPaused?: boolean
  /** The away mode that was asked for last, until the device has it. */
  unansweredPaused?: boolean
  messageId?: number
  timeoutTimer?: EffectHandle
}

export type DeviceStateEvent =
  | { type: 'setPaused'; payload: boolean }
  | { type: 'configurePause'; payload: DeviceRecord }
  | { type: 'setDesiredAttributes'; payload: { desiredAttributes: DesiredAttributes; type?: string } }
  | { type: 'updateDesiredAttributeValue'; payload: DeviceAttributeValueUpdate }
  | { type: 'serverSync'; payload: DeviceRecord }
  | { type: 'mutationFailed'; payload: { message: string } }
  | { type: 'nothingSent' }
  | { type: 'timeoutElapsed' }

/** A function is asked when the command is handled, so that it follows commands given since the last drawing. */
type DesiredAttributes = DeviceAttributeUpdate[] | ((state: DeviceState) => DeviceAttributeUpdate[])

/** What a command is about, for whoever observes commands. */
export type DeviceCommandMeta = { type: string; attributeName?: string }

export type DeviceEffect =
  | { type: 'pause'; paused: boolean }
  | { type: 'configurePause'; device: DeviceRecord }
  | { type: 'mutate'; attributes: DeviceAttributeUpdate[]; meta?: DeviceCommandMeta }
  | ({ type: 'scheduleMessage' } & DeviceScheduledMessage)
  | { type: 'cancelMessage'; id: number }
  | { type: 'showMessage'; message: string; level: 'error' | 'warning' }
  | { type: 'withdrawMessage' }
  | { type: 'timeout' }

export const createDeviceState = (device: DeviceRecord, options: DeviceStateOptions = {}): DeviceState => ({
  ...toReading(device),
  type: device.type,
  timeoutAmount: options.timeout ?? defaultTimeout,
  isLoading: false,
  timeoutMessage: options.timeoutMessage,
  failureMessage: options.failureMessage,
})

export const defaultTimeout = 15_000

export function deviceReducer(
  state: DeviceState,
  event: DeviceStateEvent,
  effects: EffectQueue<DeviceEffect>,
): DeviceState {
  const restartTimeout = () => {
    if (state.timeoutTimer) effects.stop(state.timeoutTimer)
    return effects.start({ type: 'timeout' })
  }

  // What the device has answered in its own way, such as with 49 when it was told 50, is no longer to come.
  const earlierAttributes = state.isLoading
    ? [...(state.earlierAttributes ?? []), state.unansweredAttributes]
    : state.earlierAttributes

  const command = (attributes: DeviceAttributeUpdate[], meta?: DeviceCommandMeta): DeviceState => {
    // Nothing to change: nothing is sent, and nothing would ever answer.
    if (attributes.length === 0) return state
    const messageId = createScheduledMessageId()
    const priority = urgentTypes.includes(state.type) ? 'max' : 'high'
    effects.start({ type: 'mutate', attributes, meta })
    effects.start({ type: 'scheduleMessage', ...createScheduledMessage(state.timeoutAmount, messageId, priority) })
    return {
      ...state,
      isLoading: true,
      isOverdue: undefined,
      messageId,
      desiredAttributes: attributes,
      unansweredAttributes: attributes,
      earlierAttributes,
      timeoutTimer: restartTimeout(),
    }
  }

  const giveUp = (message: string, level: 'error' | 'warning'): DeviceState => {
    if (state.timeoutTimer) effects.stop(state.timeoutTimer)
    effects.start({ type: 'showMessage', message, level })
    return { ...state, ...idle, earlierAttributes }
  }

  const settle = (): DeviceState => {
    if (state.timeoutTimer) {
      if (state.messageId !== undefined) effects.start({ type: 'cancelMessage', id: state.messageId })
      effects.stop(state.timeoutTimer)
    }
    return { ...state, ...idle }
  }

  switch (event.type) {
    case 'setPaused':
      // Pressed again before the button was drawn anew: away mode sets all devices, and twice would be once too often.
      if (state.desiredPaused === event.payload) return state
      effects.start({ type: 'pause', paused: event.payload })
      return {
        ...state,
        isLoading: true,
        desiredPaused: event.payload,
        unansweredPaused: event.payload,
        timeoutTimer: restartTimeout(),
      }

    case 'configurePause':
      effects.start({ type: 'configurePause', device: event.payload })
      return state

    case 'setDesiredAttributes': {
      const { desiredAttributes, type } = event.payload
      const attributes = typeof desiredAttributes === 'function' ? desiredAttributes(state) : desiredAttributes
      return command(attributes, type ? { type } : undefined)
    }

    case 'updateDesiredAttributeValue': {
      const { type, attributeName } = event.payload
      const attributes = stepped(state, event.payload)
      return attributes ? command(attributes, type ? { type, attributeName } : undefined) : state
    }

    case 'serverSync': {
      const reading = toReading(event.payload)
      if (reading.paused !== state.paused && reading.paused === state.unansweredPaused) {
        effects.start({ type: 'withdrawMessage' })
        return { ...settle(), ...reading, unansweredPaused: undefined }
      }
      const answers = (asked: DeviceState['unansweredAttributes']) =>
        isAnswer(asked, state.currentAttributes, reading.currentAttributes)
      if (answers(state.unansweredAttributes)) {
        // The card may already have said that the device is slow, or that the command failed.
        effects.start({ type: 'withdrawMessage' })
        return { ...settle(), ...reading, unansweredAttributes: undefined, earlierAttributes: undefined }
      }
      // A door that was told to open and then to close does both, and a thermostat takes step after step.
      const answered = state.earlierAttributes?.findIndex(answers) ?? -1
      if (answered >= 0) {
        return { ...state, ...reading, earlierAttributes: state.earlierAttributes?.slice(answered + 1) }
      }
      return { ...settle(), ...reading, earlierAttributes: undefined }
    }

    case 'nothingSent':
      return settle()

    case 'mutationFailed':
      // The device has done it all the same, only the reply got lost.
      if (!state.unansweredAttributes) return state
      return giveUp(state.failureMessage ?? 'Action failed. Please try again.', 'error')

    case 'timeoutElapsed':
      return {
        ...giveUp(state.timeoutMessage ?? 'This is taking longer than expected.', 'warning'),
        isOverdue: true,
      }
  }
}

/** Whether a new record shows what was asked for. What the device read before, it doesn't read because of that. */
function isAnswer(
  asked: DeviceState['unansweredAttributes'],
  before: DeviceState['currentAttributes'],
  after: DeviceState['currentAttributes'],
) {
  const find = (name: string, attributes: typeof after) => attributes?.find((attribute) => attribute.name === name)
  const isNews = ({ name }: DeviceAttributeUpdate) => !isSameReading(find(name, before), find(name, after))
  const unused = unusedSetpoints[find('mode', after)?.last_read_state ?? '']
  const told = asked?.filter(({ name }) => name !== unused)
  return told?.every(({ name, state }) => find(name, after)?.last_read_state === state) && told.some(isNews)
}

/** A door that stays open is worth waking the phone for. */
const urgentTypes = ['entry_control', 'garage_door_controller']

const idle = {
  isLoading: false,
  isOverdue: undefined,
  messageId: undefined,
  desiredAttributes: undefined,
  desiredPaused: undefined,
}

const toReading = (device: DeviceRecord) => ({
  paused: device.paused,
  currentAttributes: device.attributes ?? null,
  isOnline: device.online,
  uiControlOptions: device.ui_control_options,
  batteryLevel: device.battery_powered ? (device.battery_level ?? undefined) : undefined,
})

function stepped(
  { currentAttributes, desiredAttributes, uiControlOptions }: DeviceState,
  update: DeviceAttributeValueUpdate,
) {
  try {
    return updateDesiredAttributeValue(update, currentAttributes, desiredAttributes, uiControlOptions)
  } catch (error) {
    console.warn(`[device] ${update.attributeName} can't be changed`, error)
    return undefined
  }
}
