/*
 * Turns a stored access item into the values a form begins with, and joins the days and times
 * chosen there into date-times to send. Both directions work in the device's time zone: instants
 * are split into a local day and a local time, and joined again as local time before they are
 * written in UTC.
 */
import { isValid, lightFormat, parseISO } from 'date-fns'
import { getTimeObject } from '../dates'
import { getDayFromStr } from '../weekdays'
import type { AccessFormValues, AccessItem } from './types'

/** What the form for a guest's code begins with. */
export function accessItemToAccessFormValues(item: AccessItem): AccessFormValues {
  const { firstName = '', lastName = '', phone = '', email = '', startAt = '', endAt = '', repeatOn = [] } = item
  const guest = { firstName, lastName, phone, email }
  if (item.activationType === 'recurring') {
    // Recurring codes hold times of day, not instants, so they pass through unparsed.
    return { ...guest, startsAtTime: startAt, endsAtTime: endAt, repeatOn: repeatOn.map(getDayFromStr) }
  }
  if (item.activationType !== 'temporary') return guest
  const [start, end] = [readInstant(startAt), readInstant(endAt)]
  return { ...guest, startsAtDate: start.date, startsAtTime: start.time, endsAtDate: end.date, endsAtTime: end.time }
}

/** A code without an end has neither. */
function readInstant(text: string) {
  const date = parseISO(text)
  return isValid(date) ? { date, time: lightFormat(date, 'HH:mm:ss') } : { date: undefined, time: '' }
}

type Period = Required<Pick<AccessFormValues, 'startsAtDate' | 'startsAtTime' | 'endsAtDate' | 'endsAtTime'>>

/** The chosen days and times as the platform takes them. */
export const extractStartEndForTemporary = (values: Period) => ({
  start: joinDateAndTime(values.startsAtDate, values.startsAtTime),
  end: joinDateAndTime(values.endsAtDate, values.endsAtTime),
})

function joinDateAndTime(day: Date, time: string) {
  const [hours, minutes] = getTimeObject(time)
  // setHours changes a Date in place; the copy leaves the form's own value alone.
  const date = new Date(day)
  // Seconds stay those of the day, as only hours and minutes are set.
  date.setHours(hours, minutes)
  return date.toISOString()
}
