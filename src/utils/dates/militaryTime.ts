import type { TimeValue } from '@habitra/forms'
import { padNumber } from '@habitra/utils'

const isWithin = (value: number | undefined, last: number): value is number =>
  value !== undefined && value >= 0 && value <= last

/** Hours, minutes and seconds of a time of the platform, "18:30:00"; throws for any other text. */
export function getTimeObject(text: string): [number, number, number] {
  const [, hours, minutes, seconds] = /^(\d\d):(\d\d):(\d\d)$/.exec(text) ?? []
  if (hours === undefined) throw new Error('Invalid Time')
  return [Number(hours), Number(minutes), Number(seconds)]
}

/** Reads a time of the platform, "18:30:00"; throws for any other text. */
export function convertMilitaryTimeToTimeValue(text: string): TimeValue {
  const [, hour, minute] = /^(\d\d):(\d\d):\d\d$/.exec(text) ?? []
  if (hour === undefined) throw new Error('Invalid time format. Expected format: HH:MM:SS')
  const time = { hour: Number(hour), minute: Number(minute) }
  if (!isWithin(time.hour, 23)) throw new Error('Hour must be between 0 and 23')
  if (!isWithin(time.minute, 59)) throw new Error('Minute must be between 0 and 59')
  return time
}

/** Nothing for half a time. */
export const convertTimeValueToMilitaryTime = ({ hour, minute }: TimeValue) =>
  isWithin(hour, 23) && isWithin(minute, 59) ? `${padNumber(hour)}:${padNumber(minute)}:00` : undefined
