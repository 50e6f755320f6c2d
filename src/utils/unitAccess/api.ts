import { anyAnswer, answerWith, api, apiPath, type ReadOptions } from '../http'
import { withTexts } from '../readableRecords'
import { dayMap, type DayName } from '../weekdays'
import { toSentGuestDetails, type GuestDetails, type SentGuestDetails } from './guestFields'
import { readableAccess } from './readableAccess'
import type { AccessTimes, DeliveryCode, GuestActivationType, GuestUpdate, UnitAccess } from './types'

type Id = number | undefined

export interface GuestAccessCodeRequest extends Partial<SentGuestDetails> {
  activation_type: GuestActivationType
  credential_type?: string
  start_at?: string
  end_at?: string
  temporary_start_at?: string
  temporary_end_at?: string
  recurring_repeat_on?: DayName[]
  recurring_start_time?: string
  recurring_end_time?: string
}

/** With what can't be read. */
async function getSentAccess(unitId: Id, options?: ReadOptions) {
  return api.get<UnitAccess>(apiPath`/v2/units/${unitId}/access`, options)
}

async function getUnitAccess(unitId: Id, options?: ReadOptions) {
  return readableAccess(await getSentAccess(unitId, options))
}

async function createGuestAccessCode(unitId: Id, request: GuestAccessCodeRequest) {
  return api.create(apiPath`/v2/units/${unitId}/resident-guest-access-codes`, request, anyAnswer)
}

const createPermanentGuestAccessCode = (unitId: Id, guest: GuestDetails) =>
  createGuestAccessCode(unitId, toRequest({ activationType: 'permanent', guest }))

const createTemporaryGuestAccessCode = (unitId: Id, guest: GuestDetails, times?: AccessTimes) =>
  createGuestAccessCode(unitId, toRequest({ activationType: 'temporary', guest, times }))

const createRecurringGuestAccessCode = (unitId: Id, guest: GuestDetails, times?: AccessTimes) =>
  createGuestAccessCode(unitId, toRequest({ activationType: 'recurring', guest, times }))

/** `credentialType`: "ble" in a unit with Salto locks, otherwise "code". */
async function createGuestAccessCredentials(
  unitId: Id,
  activationType: GuestActivationType,
  guest: GuestDetails,
  credentialType: string,
  times?: AccessTimes,
) {
  const request = toRequest({ activationType, guest, credentialType, times })
  return api.create(apiPath`/v1/units/${unitId}/access`, request, anyAnswer)
}

function toRequest({
  activationType,
  guest,
  credentialType,
  times = {},
}: {
  activationType: GuestActivationType
  guest: GuestDetails
  credentialType?: string
  times?: AccessTimes
}): GuestAccessCodeRequest {
  const details = Object.entries(toSentGuestDetails(guest)).filter(([, text]) => text)
  return {
    activation_type: activationType,
    ...Object.fromEntries(details),
    credential_type: credentialType,
    ...toPeriod[activationType](times, credentialType),
  }
}

const toPeriod: Record<
  GuestActivationType,
  (times: AccessTimes, credentialType?: string) => Partial<GuestAccessCodeRequest>
> = {
  permanent: () => ({}),
  temporary: ({ startAt, endAt }, credentialType) =>
    credentialType ? { start_at: startAt, end_at: endAt } : { temporary_start_at: startAt, temporary_end_at: endAt },
  recurring: ({ startAt, endAt, repeatOn = [] }) => ({
    recurring_repeat_on: repeatOn.flatMap((day) => dayMap[day] ?? []),
    recurring_start_time: startAt,
    recurring_end_time: endAt,
  }),
}

/** Makes a delivery code. */
async function createCommunityGuestAccessCode(unitId: Id) {
  const answer = answerWith<DeliveryCode>(({ id }) => id !== undefined)
  const code = await api.post(apiPath`/v2/units/${unitId}/building-access-codes`, undefined, answer)
  return withTexts(code, ['code', 'start_at', 'end_at'])
}

async function updateGuestAccessInformation(update: GuestUpdate) {
  const path = apiPath`/v1/hubs/${update.hubId}/devices/${update.deviceId}/codes/${update.residentGuestAccessCodeId}`
  const request = {
    ...toSentGuestDetails(update),
    activation_type: update.activation_type,
    temporary_start_at: update.temporaryStartAt,
    temporary_end_at: update.temporaryEndAt,
    recurring_start_time: update.recurringStartTime,
    recurring_end_time: update.recurringEndTime,
    recurring_repeat_on: update.recurringRepeatOn,
  }
  return api.patch(path, request, anyAnswer)
}

const hasCode = answerWith<{ code: string }>(({ code }) => Boolean(code))
/** A text like those of the access record, among which it is looked for. */
const newCode = (reply: unknown) => withTexts(hasCode(reply), ['code'])

/** `path`: see `getCodeChangePath`. */
async function replaceAccessCode(path: string, code: string) {
  return api.post(path, { code }, newCode)
}

/** Lets the platform choose the new code. */
async function generateAccessCode(path: string, length: number) {
  return api.post(path, { random_code_length: length }, newCode)
}

/** Where a new code for the resident is sent: the path that comes with the old one, if it leads into the platform's API. */
export function getCodeChangePath(replace: unknown, unitId: Id) {
  const isApiPath = typeof replace === 'string' && /^\/?v\d+(\/[\w-]+)+$/.test(replace)
  return isApiPath ? replace : apiPath`/v2/units/${unitId}/resident-access-code/replace`
}

async function deleteAccessCode(hubId: Id, lockId: Id, codeId: Id) {
  return api.delete(apiPath`/v1/hubs/${hubId}/devices/${lockId}/codes/${codeId}`, anyAnswer)
}

async function deleteAccessCredential(unitId: Id, guestId: Id) {
  return api.delete(apiPath`/v1/units/${unitId}/access/${guestId}`, anyAnswer)
}

export const unitAccessApi = {
  getSentAccess,
  getUnitAccess,
  createPermanentGuestAccessCode,
  createTemporaryGuestAccessCode,
  createRecurringGuestAccessCode,
  createGuestAccessCredentials,
  createCommunityGuestAccessCode,
  updateGuestAccessInformation,
  replaceAccessCode,
  generateAccessCode,
  deleteAccessCode,
  deleteAccessCredential,
}
