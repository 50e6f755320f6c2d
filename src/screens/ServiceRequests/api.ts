import type { PaginatedResponse } from '@habitra/hooks'
import { crashReporting } from '../../bridges/crashReporting'
import { isTime } from '../../utils/dates'
import { answerWith, api, apiPath } from '../../utils/http'
import { listOf, readablePage, readableRecord, readableRecords, toText, withAuthor } from '../../utils/readableRecords'
import type { AppointmentTimeframe, NewServiceRequestPayload, ServiceRequestStatus } from '../../utils/serviceRequests'
import type {
  OfficeHoursSlot,
  ServiceRequestCategories,
  ServiceRequestComment,
  ServiceRequestKind,
  ServiceRequestRecord,
  ServiceRequestsMeta,
} from './records'
import {
  validateCategory,
  validateComment,
  validateServiceRequest,
  validateServiceRequestsMeta,
  validateWorkspace,
} from './schemas'

export interface InUnit {
  unitId: number | undefined
}
export interface OneServiceRequest extends InUnit {
  serviceRequestId: string | undefined
}

const pathOfAll = ({ unitId }: InUnit) => apiPath`/v2/units/${unitId}/service-requests`
const pathOf = ({ unitId, serviceRequestId }: OneServiceRequest) =>
  apiPath`/v2/units/${unitId}/service-requests/${serviceRequestId}`

/** Repairs the records where possible, and returns the problems that are left. */
const findProblems = <Data>(records: Data[], validate: (record: Data) => unknown) =>
  records.flatMap((record) => {
    try {
      validate(record)
      return []
    } catch (error) {
      return [error]
    }
  })

/** An invalid reply is reported to the developers, once, but used all the same. */
function report(endpoint: string, [problem]: unknown[]) {
  if (!problem) return
  console.error(`${endpoint} endpoint returned invalid data`, problem)
  crashReporting.captureException(problem)
}

function checked(endpoint: string, data: { service_request: ServiceRequestRecord }) {
  const service_request = readableRecord('service request', data.service_request, isReadable)
  report(endpoint, findProblems([service_request], validateServiceRequest))
  return withReadableDetails(service_request)
}

/** The request without details that can't be read, such as a photo without an address. */
const withReadableDetails = (request: ServiceRequestRecord): ServiceRequestRecord => ({
  ...withAuthor(request),
  friendly_id: toText(request.friendly_id) ?? request.service_request_id,
  objective_text: toText(request.objective_text) ?? '',
  entry_instructions: toText(request.entry_instructions) ?? '',
  created_at: isTime(request.created_at) ? request.created_at : '',
  workspace: withNames(request.workspace),
  category: withNames(request.category),
  subcategory: hasName(request.subcategory ?? {}) ? request.subcategory : null,
  appt_pref_loc_date: isTime(request.appt_pref_loc_date) ? request.appt_pref_loc_date : null,
  objective_media: readableRecords('photos', listOf(request.objective_media), ({ preview, full }) =>
    Boolean(preview?.url && full?.url),
  ),
})

export async function listServiceRequests({
  unitId,
  ...params
}: InUnit & { page: number; state?: ServiceRequestStatus }): Promise<PaginatedResponse<ServiceRequestRecord>> {
  const data = await api.get<PaginatedResponse<ServiceRequestRecord>>(pathOfAll({ unitId }), { params })
  const page = readablePage('service requests', data, params.page, isReadable)
  report('list service requests', findProblems(page.records, validateServiceRequest))
  return { ...page, records: page.records.map(withReadableDetails) }
}

const isReadable = ({ service_request_id }: Partial<ServiceRequestRecord>) => Boolean(service_request_id)

export async function getServiceRequest(request: OneServiceRequest) {
  const data = await api.get<{ service_request: ServiceRequestRecord }>(pathOf(request))
  return checked('get service request', data)
}

const requestAnswer = answerWith<{ service_request: ServiceRequestRecord }>(({ service_request }) =>
  Boolean(service_request?.service_request_id),
)

export async function createServiceRequest({ unitId, payload }: InUnit & { payload: NewServiceRequestPayload }) {
  // With `create` a second try would wait for the first, which may hang. Emergencies are sent again at once.
  const send = payload.is_emergency ? api.post : api.create
  const data = await send(pathOfAll({ unitId }), payload, requestAnswer)
  return checked('create service request', data)
}

/** When the resident would like the staff to come. */
export interface Appointment {
  appt_pref_local_date: string | null
  appt_pref_timeframe: AppointmentTimeframe | null
}

export async function updateServiceRequestPreferences({
  unitId,
  serviceRequestId,
  ...preference
}: OneServiceRequest & Appointment & { rev: string }) {
  try {
    const data = await api.patch(pathOf({ unitId, serviceRequestId }), preference, requestAnswer)
    return checked('update service request preferences', data)
  } catch (error) {
    console.error('Error updating service request preferences:', error)
    throw error
  }
}

/** `rating` is 0 or 10, thumbs down or up. */
type RatingPayload = { rating: number; feedback: string; rev: string }

export async function rateServiceRequest({ payload, ...request }: OneServiceRequest & { payload: RatingPayload }) {
  const data = await api.post(`${pathOf(request)}/rate`, payload, requestAnswer)
  return checked('rate service request', data)
}

export async function reopenServiceRequest({ payload, ...request }: OneServiceRequest & { payload: { rev: string } }) {
  const data = await api.post(`${pathOf(request)}/reopen`, payload, requestAnswer)
  return checked('reopen service request', data)
}

export async function getServiceRequestRating(request: OneServiceRequest) {
  return api.get<unknown>(`${pathOf(request)}/feedback`)
}

export async function listServiceRequestComments({
  unitId,
  serviceRequestId,
  ...params
}: OneServiceRequest & { page: number }): Promise<PaginatedResponse<ServiceRequestComment>> {
  const data = await api.get<PaginatedResponse<ServiceRequestComment>>(
    `${pathOf({ unitId, serviceRequestId })}/comments`,
    { params },
  )
  const page = readablePage('comments', data, params.page, ({ id }) => Boolean(id), withAuthor)
  report('list service request comments', findProblems(page.records, validateComment))
  return page
}

export async function createServiceRequestComment({
  payload,
  ...request
}: OneServiceRequest & { payload: { text: string } }) {
  const answer = answerWith<{ comment: ServiceRequestComment }>(({ comment }) => Boolean(comment?.id))
  const data = await api.create(`${pathOf(request)}/comments`, payload, answer)
  report('create service request comment', findProblems([data.comment], validateComment))
  return data.comment
}

export async function listServiceRequestCategories({ unitId }: InUnit): Promise<ServiceRequestCategories> {
  const data = await api.get<ServiceRequestCategories>(apiPath`/v2/units/${unitId}/service-requests/categories`)
  const categories = readableRecords('service request categories', data.categories, hasName)
  const workspaces = readableRecords('service request workspaces', data.workspaces, hasName)
  report('list service request categories', [
    ...findProblems(categories, validateCategory),
    ...findProblems(workspaces, validateWorkspace),
  ])
  return { ...data, categories: categories.map(withNames), workspaces: workspaces.map(withNames) }
}

const hasName = ({ display_names }: Partial<ServiceRequestKind>) => Boolean(toText(display_names?.en))

const withNames = <Kind extends Pick<ServiceRequestKind, 'display_names'>>(kind: Kind): Kind => ({
  ...kind,
  display_names: { en: toText(kind?.display_names?.en) ?? '', es: toText(kind?.display_names?.es) },
})

export async function getServiceRequestsMeta(unitId: number | undefined) {
  const sent = await api.get<ServiceRequestsMeta>(apiPath`/v2/units/${unitId}/service-requests/new`)
  const data = readableRecord('service requests meta', sent)
  // With unreadable office hours no visit is promised at all. Looked at first, since the validation below removes such hours.
  const hasHours = isReadableWeek(data.location?.office_hours)
  report('get service requests meta', findProblems([data], validateServiceRequestsMeta))
  return { ...data, location: hasHours ? data.location : null }
}

/** Absent hours, days and times are readable: they set no limit. */
const isReadableWeek = (week: unknown = {}) =>
  week === null ||
  (typeof week === 'object' &&
    Object.values(week).every((slots: unknown) => !slots || (Array.isArray(slots) && slots.every(isReadableSlot))))

const isReadableSlot = (slot: Partial<OfficeHoursSlot> | null) =>
  [slot?.start, slot?.end].every((time) => !time || /^\d\d:\d\d$/.test(time))
