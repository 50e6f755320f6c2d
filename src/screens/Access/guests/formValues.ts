import { extractStartEndForTemporary, type AccessFormValues } from '../../../utils/accessItems'
import type { ImportedContact } from '../../../utils/contacts'
import type { AccessTimes, GuestActivationType } from '../../../utils/unitAccess'

/** What the form takes from a contact: only what it shows. */
export const toGuestDetails = (isSalto: boolean, contact?: ImportedContact) => ({
  firstName: contact?.givenName ?? '',
  lastName: contact?.familyName ?? '',
  phone: contact?.phoneNumbers.find(({ isDefault }) => isDefault)?.number ?? '',
  email: (!isSalto && contact?.emailAddresses.find(({ isDefault }) => isDefault)?.email) || '',
})

/** What the form has gathered, once its rules have passed it. */
export function toGuestAccess(activationType: GuestActivationType, values: AccessFormValues) {
  const { phone, email } = values
  const guest = { firstName: values.firstName.trim(), lastName: values.lastName.trim(), phone, email }
  return { activationType, guest, times: getTimes(activationType, values) }
}

function getTimes(activationType: GuestActivationType, values: AccessFormValues): AccessTimes | undefined {
  const { startsAtDate, startsAtTime = '', endsAtDate, endsAtTime = '', repeatOn } = values
  if (activationType === 'recurring') return { startAt: startsAtTime, endAt: endsAtTime, repeatOn }
  if (activationType === 'permanent' || !startsAtDate || !endsAtDate) return undefined
  const { start, end } = extractStartEndForTemporary({ startsAtDate, startsAtTime, endsAtDate, endsAtTime })
  return { startAt: start, endAt: end }
}
