import { isFalsey, militaryToStandard, padNumber, type StandardTime } from '@habitra/utils'
import type { TimeValue } from '../dates/timeSchema'

/** A time as it is being typed, in two digits each and on the 24-hour clock. */
export type TimeStringObject = { [Part in keyof TimeValue]?: string }

const write = (part?: number) => (part === undefined || isFalsey(part) ? undefined : padNumber(part))

export const numberValuesToStringObject = (time?: TimeValue | null): TimeStringObject => ({
  hour: write(time?.hour),
  minute: write(time?.minute),
})

/** Nothing when both parts are empty. */
export function stringObjectToNumberValues({ hour, minute }: TimeStringObject): TimeValue | undefined {
  if (!hour && !minute) return undefined
  const read = (part?: string) => (part ? Number(part) : undefined)
  return { hour: read(hour), minute: read(minute) }
}

/** What residents read. Without an hour, and on the 24-hour clock, there is no half of the day. */
interface ShownTime extends TimeStringObject {
  period?: StandardTime['period']
}

export function getShownTime(time: TimeValue | null | undefined, is24Hour: boolean): ShownTime {
  const texts = numberValuesToStringObject(time)
  if (is24Hour || !texts.hour) return texts
  const { hour, period } = militaryToStandard(Number(texts.hour))
  return { ...texts, hour: padNumber(hour), period }
}
