import { militaryToStandard, padNumber } from '@habitra/utils'

/** Whether the text has the form "HH:MM:SS". */
export const isTime = (text: string) => /^\d\d:\d\d:\d\d$/.test(text)

/** Hours, minutes and seconds of an "HH:MM:SS" text, as far as its form goes. Throws for any other text. */
export function getTimeObject(time: string): [hours: number, minutes: number, seconds: number] {
  if (!isTime(time)) throw new Error('Invalid Time')
  return [Number(time.slice(0, 2)), Number(time.slice(3, 5)), Number(time.slice(6))]
}

export const getCurrentTime = (date = new Date()): string =>
  [date.getHours(), date.getMinutes(), date.getSeconds()].map(padNumber).join(':')

/** On the 12-hour clock. Throws as `getTimeObject` does. */
export function getTimeFormatted(time: string): string {
  const [hours, minutes] = getTimeObject(time)
  const { hour, period } = militaryToStandard(hours)
  return `${hour}:${padNumber(minutes)} ${period}`
}
