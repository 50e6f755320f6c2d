import { padNumber } from './numbers'

/** Hours and minutes of an "HH:MM" text, as far as its form goes: *99:99* passes. Throws for any other text. */
export function getTimeObject(time: string): [hours: number, minutes: number] {
  if (!/^\d\d:\d\d$/.test(time)) throw new Error('Invalid Time')
  return [Number(time.slice(0, 2)), Number(time.slice(3))]
}

export const getCurrentTime = (date = new Date()): string =>
  `${padNumber(date.getHours())}:${padNumber(date.getMinutes())}`

export interface StandardTime {
  /** 1 to 12. */
  hour: number
  period: 'AM' | 'PM'
}

/** An hour from 0 to 23 on the 12-hour clock. */
export const militaryToStandard = (hour: number): StandardTime => ({
  hour: hour % 12 || 12,
  period: hour < 12 ? 'AM' : 'PM',
})

export const standardToMilitary = (hour: number, period: StandardTime['period']): number =>
  (hour % 12) + (period === 'PM' ? 12 : 0)

/** An "HH:MM" text in the 12-hour clock. Throws as `getTimeObject` does. */
export function getTimeFormatted(time: string): string {
  const [hours, minutes] = getTimeObject(time)
  const { hour, period } = militaryToStandard(hours)
  return `${padNumber(hour)}:${padNumber(minutes)} ${period}`
}
