/* What typing does to a time whose parts stand in boxes of their own. */
import { militaryToStandard, padNumber, standardToMilitary, type StandardTime } from '@habitra/utils'
import type { TimeStringObject } from './timeValues'

interface Typing {
  value: TimeStringObject
  /** Takes the keyboard on to the next part. */
  focusInput: (part: 'minute' | 'period') => void
}

/** A digit, or "Backspace", which empties the part. */
export function keyPressHour(key: string, { value, is24Hour, focusInput }: Typing & { is24Hour: boolean }) {
  if (key === 'Backspace') return { ...value, hour: undefined }
  const [lastHour, lastFirstDigit] = is24Hour ? [23, 2] : [12, 1]
  const typed = Number((value.hour ?? '') + key)
  const isTwoDigits = Boolean(value.hour) && typed <= lastHour
  if (isTwoDigits || (!value.hour && typed > lastFirstDigit)) focusInput('minute')
  return { ...value, hour: padNumber(isTwoDigits ? typed : key) }
}

export function keyPressMinute(key: string, { value, focusInput }: Typing) {
  if (key === 'Backspace') return { ...value, minute: undefined }
  if (!value.minute || Number(value.minute) > 5) return { ...value, minute: padNumber(key) }
  focusInput('period')
  return { ...value, minute: `${Number(value.minute)}${key}` }
}

/** "a" or "p", small or large. A half of the day can't be deleted: the hour belongs to one. */
export function keyPressPeriod(key: string, { value }: Pick<Typing, 'value'>) {
  if (key === 'Backspace') return value
  const period = key.toLowerCase() === 'p' ? 'PM' : 'AM'
  return { ...value, hour: padNumber(standardToMilitary(Number(value.hour ?? 0), period)) }
}

export const togglePeriod = (value: TimeStringObject) => ({
  ...value,
  hour: padNumber((Number(value.hour ?? 0) + 12) % 24),
})

interface HourOptions {
  is24Hour: boolean
}

/** On the 12-hour clock the half of the day stays. */
function stepHour(value: TimeStringObject, { is24Hour }: HourOptions, step: 1 | -1, first: number) {
  if (!value.hour) return { ...value, hour: padNumber(first) }
  const hour = Number(value.hour)
  const next = (hours: number) => (hour + step + hours) % hours
  return {
    ...value,
    hour: padNumber(is24Hour ? next(24) : standardToMilitary(next(12), militaryToStandard(hour).period)),
  }
}

export const incrementHour = (value: TimeStringObject, options: HourOptions) =>
  stepHour(value, options, 1, options.is24Hour ? 0 : 1)
export const decrementHour = (value: TimeStringObject, options: HourOptions) =>
  stepHour(value, options, -1, options.is24Hour ? 23 : 12)

interface MinuteOptions {
  /** In minutes, such as "15". */
  interval: string
}

export function incrementMinute(value: TimeStringObject, { interval }: MinuteOptions) {
  const next = value.minute ? Number(value.minute) + Number(interval) : 0
  return { ...value, minute: padNumber(next > 59 ? 0 : next) }
}

const lastMinutes: Record<string, number> = { 5: 55, 10: 50, 15: 45, 30: 30 }

export function decrementMinute(value: TimeStringObject, { interval }: MinuteOptions) {
  const next = Number(value.minute ?? 0) - Number(interval)
  return { ...value, minute: padNumber(next < 0 ? (lastMinutes[interval] ?? 59) : next) }
}

/**
 * A time at the beginning of a text; nothing for any other text. Without AM or PM it is one of the 24-hour clock. Other apps
 * write "12:05 AM" in many ways: with a narrow space or none, with dots, after the seconds.
 */
export function handlePaste(text: string): Required<TimeStringObject> | undefined {
  const [, hour = '', minute = '', rest = ''] = /^(\d\d):(\d\d)(.*)$/s.exec(text) ?? []
  if (!hour || Number(hour) > 23 || Number(minute) > 59) return undefined
  const letter = /(?<![a-z])([ap])\.?\s?m(?![a-z])/i.exec(rest)?.[1]
  if (!letter || Number(hour) > 12) return { hour, minute }
  const period: StandardTime['period'] = letter.toLowerCase() === 'p' ? 'PM' : 'AM'
  return { hour: padNumber(standardToMilitary(Number(hour), period)), minute }
}
