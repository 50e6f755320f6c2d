import { isValid, lightFormat, parseISO } from 'date-fns'
import type { AccessFormValues, AccessItem } from '../../../utils/accessItems'
import type { ImportedContact } from '../../../utils/contacts'
import { getTimeObject } from '../../../utils/dates'
import { pickGuestDetails, type AccessTimes, type GuestActivationType } from '../../../utils/unitAccess'
import { getDayFromStr } from '../../../utils/weekdays'

/** What the form takes from a contact: only what it shows. */
export const toGuestDetails = (isSalto: boolean, contact?: ImportedContact) => ({
  firstName: contact?.givenName ?? '',
  lastName: contact?.familyName ?? '',
  phone: contact?.phoneNumbers.find(({ isDefault }) => isDefault)?.number ?? '',
  email: (!isSalto && contact?.emailAddresses.find(({ isDefault }) => isDefault)?.email) || '',
})

/** What the form has gathered, once its rules have passed it. */
export const toGuestAccess = (activationType: GuestActivationType, values: AccessFormValues) => ({
  activationType,
  guest: pickGuestDetails(values),
  times: getTimes(activationType, values),
})

function getTimes(activationType: GuestActivationType, values: AccessFormValues): AccessTimes | undefined {
  const { startsAtDate, startsAtTime = '', endsAtDate, endsAtTime = '', repeatOn } = values
  if (activationType === 'recurring') return { startAt: startsAtTime, endAt: endsAtTime, repeatOn }
  if (activationType === 'permanent' || !startsAtDate || !endsAtDate) return undefined
  const { start, end } = extractStartEndForTemporary({ startsAtDate, startsAtTime, endsAtDate, endsAtTime })
  return { startAt: start, endAt: end }
}

/** What the form for a guest's code begins with. */
export function accessItemToAccessFormValues(item: AccessItem): AccessFormValues {
  const { startAt = '', endAt = '', repeatOn = [] } = item
  const guest = pickGuestDetails(item)
  if (item.activationType === 'recurring') {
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
  const date = new Date(day)
  date.setHours(hours, minutes)
  return date.toISOString()
}
