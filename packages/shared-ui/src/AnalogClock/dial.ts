import { circleSize, getAngle, getHours, getHourTypeFromOffset, getMinutes, type ClockType } from './geometry'

export interface ClockTime {
  /** From 0 to 23. */
  hours: number
  minutes: number
}

export interface ClockChange extends ClockTime {
  /** The dial to show next; absent while that stays as it is. */
  focused?: ClockType
}

export interface ClockState extends ClockTime {
  /** The dial on show. */
  focused: ClockType
  /** Whether the dial has a second ring, for the hours from 13 on. */
  is24Hour?: boolean
}

/** Without a second ring the dial keeps to its half of the day. */
const getFirstHour = ({ hours, is24Hour }: ClockState) => (!is24Hour && hours >= 12 ? 12 : 0)

function getTouchedHour(x: number, y: number, state: ClockState) {
  const number = getHours(getAngle(x, y, circleSize))
  if (!state.is24Hour) return (number % 12) + getFirstHour(state)
  return getHourTypeFromOffset(x, y, circleSize) === 'am' ? number : (number + 12) % 24
}

/** What a finger at this place changes. Once it is lifted from an hour, the minutes are next. */
export function getTouchChange(x: number, y: number, state: ClockState, isLifted: boolean): ClockChange | undefined {
  const { hours, minutes, focused } = state
  if (focused === 'minutes') {
    const touched = getMinutes(getAngle(x, y, circleSize))
    return touched === minutes ? undefined : { hours, minutes: touched }
  }
  const touched = getTouchedHour(x, y, state)
  if (isLifted) return { hours: touched, minutes, focused: 'minutes' }
  return touched === hours ? undefined : { hours: touched, minutes }
}

/** The lowest and highest value, and the one on show. */
export function getScale(state: ClockState) {
  const isHours = state.focused === 'hours'
  const min = isHours ? getFirstHour(state) : 0
  const max = isHours ? (state.is24Hour ? 23 : min + 11) : 59
  return { min, max, now: isHours ? state.hours : state.minutes }
}

/** So many hours or minutes on, around the dial. */
export function getStepChange(steps: number, state: ClockState): ClockChange {
  const { min, max, now } = getScale(state)
  const count = max - min + 1
  const value = min + ((now - min + steps + count) % count)
  const { hours, minutes } = state
  return state.focused === 'hours' ? { hours: value, minutes } : { hours, minutes: value }
}
