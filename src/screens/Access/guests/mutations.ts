import { isEqual } from '@habitra/utils'
import { useMutation, useQueryClient, type QueryClient } from '@tanstack/react-query'
import { findLock, getUnitAccessQueryKey, useInvalidateUnitAccess } from '../../../hooks/unitAccess'
import { useSureCreation } from '../../../hooks/useSureCreation'
import { getGuestPinCodeTiming, getPrimaryLock } from '../../../utils/accessItems'
import { mergeEntries, mergeRecord, readForSave, type Edit } from '../../../utils/edits'
import type { ReadOptions } from '../../../utils/http'
import { changeSurely } from '../../../utils/sureWrites'
import {
  readGuestDetails,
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
  /** Absent for a permanent guest. */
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
          const { activationType } = access
          const choices = toChoices(access)
          if (code) return changeGuest(client, { unitId, hubId }, { guestId, deviceId, activationType, choices })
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

/** What is merged with another phone's changes. The hours of one resident and the end of another would be no period. */
interface GuestChoices {
  guest: GuestDetails
  period: Pick<AccessTimes, 'startAt' | 'endAt'>
  days: DayName[]
}

interface GuestChange extends GuestKey {
  activationType: GuestActivationType
  choices: GuestChoices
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
      const after = toChoices(edit.after)
      const before = edit.before.map(toChoices)
      const choices = guest && code ? mergeChoices({ before, after }, readChoices(guest, code)) : after
      const { activationType } = edit.after
      return changeGuest(client, { unitId, hubId }, { guestId, deviceId, activationType, choices })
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

const toChoices = ({ guest, times: { startAt, endAt, repeatOn = [] } = {} }: GuestAccess): GuestChoices => ({
  guest,
  period: { startAt, endAt },
  days: repeatOn.map(getDayOfWeek),
})

function readChoices(guest: AccessGuest, code: GuestCode): GuestChoices {
  const { startAt, endAt } = getGuestPinCodeTiming(code)
  return { guest: readGuestDetails(guest), period: { startAt, endAt }, days: code.recurring_repeat_on ?? [] }
}

/** The days left alone go back as they are held, those included that this version can't read. */
const mergeChoices = (edit: Edit<GuestChoices>, held: GuestChoices) =>
  mergeRecord(edit, held, { guest: mergeRecord, days: mergeEntries((day: DayName) => day) })

async function changeGuest(
  client: QueryClient,
  { unitId, hubId }: Record<'unitId' | 'hubId', number | undefined>,
  { guestId, deviceId, activationType, choices }: GuestChange,
) {
  const update = {
    ...choices.guest,
    ...toTimes[activationType](choices),
    activation_type: activationType,
    hubId,
    deviceId: await findLock(client, unitId, deviceId),
    residentGuestAccessCodeId: guestId,
  }
  return changeSurely({
    change: () => unitAccessApi.updateGuestAccessInformation(update),
    id: guestId,
    isChanged: (guest) =>
      guest.access.pin_codes.some(
        (code) =>
          code.activation_type === activationType &&
          isEqual(toComparable(readChoices(guest, code)), toComparable(choices)),
      ),
    readAll: () => readGuests(unitId),
  })
}

const toTimes: Record<GuestActivationType, (choices: GuestChoices) => Partial<GuestUpdate>> = {
  permanent: () => ({}),
  temporary: ({ period }) => ({ temporaryStartAt: period.startAt, temporaryEndAt: period.endAt }),
  recurring: ({ period, days }) => ({
    recurringStartTime: period.startAt,
    recurringEndTime: period.endAt,
    recurringRepeatOn: days,
  }),
}

/** A moment can be written in several ways, a time of day only in one, and days in any order. */
const toComparable = ({ guest, period, days }: GuestChoices) => {
  const [startAt, endAt] = [period.startAt, period.endAt].map((time) => (time && Date.parse(time)) || time)
  return { guest, startAt, endAt, days: [...days].sort() }
}
