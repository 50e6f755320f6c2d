import { padNumber } from '@habitra/utils'
import type { WheelOption } from '@habitra/native-ui'

/** The wheels of a duration picker. Empty texts stand for no choice. */
export interface DurationPickerState {
  /** The lengths to choose from in minutes, each once, the shortest first. */
  options: number[]
  hour: string
  minute: string
}

export type DurationPickerAction =
  | { type: 'setHour' | 'setMinute'; value: string }
  | { type: 'replaceOptions'; options: readonly number[] }
  | { type: 'replaceValue'; value: number | null }
  | { type: 'clear' }

const toHour = (length: number) => String(Math.floor(length / 60))
const toMinute = (length: number) => String(length % 60)

const sortOptions = (options: readonly number[]) => [...new Set(options)].sort((one, other) => one - other)
const nothing = { hour: '', minute: '' }
const none: WheelOption<string> = { label: '-', value: '' }

export const initState = ({ options, value }: { options: readonly number[]; value: number | null }) =>
  reducer({ options: sortOptions(options), ...nothing }, { type: 'replaceValue', value })

export function getHourOptions(options: readonly number[]): WheelOption<string>[] {
  const hours = new Set(options.map(toHour))
  return [none, ...[...hours].map((hour) => ({ label: hour, value: hour }))]
}

export function getMinuteOptions(options: readonly number[], hour: string): WheelOption<string>[] {
  const minutes = options.filter((length) => toHour(length) === hour).map(toMinute)
  return minutes.length > 0 ? minutes.map((value) => ({ label: padNumber(value), value })) : [none]
}

/** In minutes; null while an hour or a minute is missing. */
export const getCurrentValue = ({ hour, minute }: Pick<DurationPickerState, 'hour' | 'minute'>) =>
  hour && minute ? Number(hour) * 60 + Number(minute) : null

export function reducer(state: DurationPickerState, action: DurationPickerAction): DurationPickerState {
  const { options, hour, minute } = state
  switch (action.type) {
    case 'clear':
      return { ...state, ...nothing }

    case 'setHour': {
      const minutes = options.filter((length) => toHour(length) === action.value).map(toMinute)
      if (minutes.length === 0) return { ...state, ...nothing }
      const isLonger = hour !== '' && Number(hour) < Number(action.value)
      const nearest = (isLonger ? minutes.at(-1) : minutes[0]) ?? ''
      return { ...state, hour: action.value, minute: minutes.includes(minute) ? minute : nearest }
    }

    case 'setMinute':
      return { ...state, minute: action.value }

    case 'replaceOptions': {
      const replaced = sortOptions(action.options)
      if (String(replaced) === String(options)) return state
      // As from no choice: the hour hasn't grown.
      return reducer({ options: replaced, hour: '', minute }, { type: 'setHour', value: hour })
    }

    case 'replaceValue':
      if (action.value === null || !options.includes(action.value)) return state
      return { ...state, hour: toHour(action.value), minute: toMinute(action.value) }
  }
}
