import { isEqual } from '@habitra/utils'
import { useMutation, useQueryClient, type QueryClient } from '@tanstack/react-query'
import { findLock, getUnitAccessQueryKey, useInvalidateUnitAccess } from '../../../hooks/unitAccess'
import { useSureCreation } from '../../../hooks/useSureCreation'
import { getGuestPinCodeTiming, getPrimaryLock } from '../../../utils/accessItems'
import { mergeEntries, mergeRecord, readForSave, type Edit } from '../../../utils/edits'
import type { ReadOptions } from '../../../utils/http'
import { changeSurely } from '../../../utils/sureWrites'
import {
  unitAccessApi,
  type AccessGuest,
  type AccessTimes,
  type GuestActivationType,
  type GuestCode,
  type GuestDetails,
  type GuestUpdate,
  type UnitAccess,
} from '../../../utils/unitAccess'
import { useUnitInfo } from '../../../utils/units'
import { getDayOfWeek, type DayName } from '../../../utils/weekdays'

/** Who may come in, and when. */
interface GuestAccess {
  activationType: GuestActivationType
  guest: GuestDetails
  times?: AccessTimes
}

interface UnitLocks {
  /** Codes can be put on the unit's own lock. */
  hasZWaveAccess: boolean
  /** Guests open doors with their phones. */
  isSalto: boolean
}

/** Lets a guest in. The caller reports a failure. */
export function useCreateGuestAccessMutation(locks: UnitLocks) {
  const client = useQueryClient()
  const invalidateUnitAccess = useInvalidateUnitAccess()
  const { data: { unitId, hubId } = {} } = useUnitInfo()
  const createSurely = useSureCreation<AccessGuest & { name: string }, unknown>()
  return useMutation({
    mutationFn: (access: GuestAccess) => {
      const create = () => createGuestAccess(unitId, access, locks)
      return createSurely({
        create,
        update: async (guestId) => {
          const made = (await readGuests(unitId)).find(({ id }) => id === guestId)
          const code = made?.access.pin_codes.find(({ locations }) => locations.includes('unit'))
          const deviceId = code && getPrimaryLock(code.devices)?.id
          if (code) return changeGuest(client, { unitId, hubId }, { update: toUpdate(access), guestId, deviceId })
          // What isn't on a lock can't be changed.
          await unitAccessApi.deleteAccessCredential(unitId, guestId)
          return create()
        },
        name: nameOf(access.guest),
        known: client.getQueryData<UnitAccess>(getUnitAccessQueryKey(unitId))?.guests?.map(withName),
        readAll: () => readGuests(unitId),
      })
    },
    // After a failure, too: the reply may have got lost, not the guest.
    onSettled: () => void invalidateUnitAccess(unitId),
  })
}

async function createGuestAccess(
  unitId: number | undefined,
  { activationType, guest, times }: GuestAccess,
  { hasZWaveAccess, isSalto }: UnitLocks,
) {
  if (!hasZWaveAccess || (isSalto && activationType === 'permanent')) {
    const credentialType = isSalto ? 'ble' : 'code'
    return unitAccessApi.createGuestAccessCredentials(unitId, activationType, guest, credentialType, times)
  }
  const requests = {
    permanent: unitAccessApi.createPermanentGuestAccessCode,
    temporary: unitAccessApi.createTemporaryGuestAccessCode,
    recurring: unitAccessApi.createRecurringGuestAccessCode,
  }
  return requests[activationType](unitId, guest, times)
}

const nameOf = ({ firstName, lastName }: GuestDetails) => `${firstName} ${lastName}`
const withName = (guest: AccessGuest) => ({ ...guest, name: `${guest.first_name} ${guest.last_name}` })
const readGuests = async (unitId: number | undefined, options?: ReadOptions) =>
  (await unitAccessApi.getUnitAccess(unitId, options)).guests?.map(withName) ?? []

interface GuestKey {
  guestId: number | undefined
  /** The code's primary lock, -1 without one. */
  deviceId: number | undefined
}

interface GuestChange extends GuestKey {
  update: GuestUpdate
}

interface GuestEdit extends Pick<GuestKey, 'deviceId'> {
  edit: Edit<GuestAccess>
  codeId: number
}

/** Changes a guest's details or times. The caller reports a failure. */
export function useUpdateGuestAccessMutation(guestId: number | undefined) {
  const client = useQueryClient()
  const invalidateUnitAccess = useInvalidateUnitAccess()
  const { data: { unitId, hubId } = {} } = useUnitInfo()
  return useMutation({
    // One after the other: of two saves of a guest the later one holds.
    scope: { id: `guest-${guestId}` },
    mutationFn: async ({ edit, codeId, deviceId }: GuestEdit) => {
      const guests = await readForSave((options) => readGuests(unitId, options))
      const guest = guests?.find(({ id }) => id === guestId)
      const code = guest && findEditedCode(guest, { ...edit.after, id: codeId, deviceId })
      const update = guest && code ? mergeAccess(edit, guest, code) : toUpdate(edit.after)
      return changeGuest(client, { unitId, hubId }, { guestId, deviceId, update })
    },
    onSettled: () => void invalidateUnitAccess(unitId),
  })
}

interface EditedCode {
  id: number
  activationType: string
  /** The code's primary lock, -1 without one. */
  deviceId?: number
}

/** Somebody may have replaced the code meanwhile: a change reaches the one of its kind on the same lock. */
export const findEditedCode = ({ access }: AccessGuest, { id, activationType, deviceId }: EditedCode) =>
  access.pin_codes.find((code) => code.id === id) ??
  access.pin_codes.find(
    ({ activation_type, devices }) =>
      activation_type === activationType && (getPrimaryLock(devices)?.id ?? -1) === deviceId,
  )

/**
 * The hours from one resident and the end from another would be no period: both are one choice. The days are many: those left
 * alone go back as they are held, those included that this version can't read.
 */
function mergeAccess(edit: Edit<GuestAccess>, guest: AccessGuest, code: GuestCode): GuestUpdate {
  const { startAt, endAt } = getGuestPinCodeTiming(code)
  const toParts = ({ guest: details, times }: GuestAccess) => ({
    ...details,
    period: { startAt: times?.startAt, endAt: times?.endAt },
    days: times?.repeatOn?.map(getDayOfWeek) ?? [],
  })
  const held = {
    firstName: guest.first_name,
    lastName: guest.last_name,
    phone: guest.phone,
    email: guest.email,
    period: { startAt, endAt },
    days: code.recurring_repeat_on ?? [],
  }
  const { period, days, ...details } = mergeRecord(
    { before: edit.before.map(toParts), after: toParts(edit.after) },
    held,
    { days: mergeDays },
  )
  const update = toUpdate({ ...edit.after, guest: details, times: period })
  return edit.after.activationType === 'recurring' ? { ...update, recurringRepeatOn: days } : update
}

const mergeDays = mergeEntries((day: DayName) => day)

async function changeGuest(
  client: QueryClient,
  { unitId, hubId }: Record<'unitId' | 'hubId', number | undefined>,
  { guestId, deviceId, update: changes }: GuestChange,
) {
  const lockId = await findLock(client, unitId, deviceId)
  const update = { ...changes, hubId, deviceId: lockId, residentGuestAccessCodeId: guestId }
  return changeSurely({
    change: () => unitAccessApi.updateGuestAccessInformation(update),
    id: guestId,
    isChanged: (guest) => holds(guest, update),
    readAll: () => readGuests(unitId),
  })
}

function toUpdate({ activationType, guest, times = {} }: GuestAccess): GuestUpdate {
  const { phone = '', email = '' } = guest
  const details = { ...guest, phone, email, activation_type: activationType }
  const { startAt, endAt, repeatOn = [] } = times
  if (activationType === 'temporary') return { ...details, temporaryStartAt: startAt, temporaryEndAt: endAt }
  if (activationType !== 'recurring') return details
  return {
    ...details,
    recurringStartTime: startAt,
    recurringEndTime: endAt,
    recurringRepeatOn: repeatOn.map(getDayOfWeek),
  }
}

/** Whether the platform knows the guest as the update has it. */
function holds({ first_name, last_name, phone, email, access }: AccessGuest, update: GuestUpdate) {
  const details = [update.firstName, update.lastName, update.phone, update.email]
  const times = [
    toComparable(update.temporaryStartAt ?? update.recurringStartTime),
    toComparable(update.temporaryEndAt ?? update.recurringEndTime),
    sorted(update.recurringRepeatOn),
  ]
  return (
    isEqual([first_name, last_name, phone, email], details) &&
    access.pin_codes.some((code) => {
      const { startAt, endAt } = getGuestPinCodeTiming(code)
      const held = [toComparable(startAt), toComparable(endAt), sorted(code.recurring_repeat_on)]
      return code.activation_type === update.activation_type && isEqual(held, times)
    })
  )
}

/** A moment can be written in several ways, a time of day only in one. */
const toComparable = (time: string | undefined) => (time && Date.parse(time)) || time

const sorted = (days: readonly DayName[] = []) => [...days].sort()
