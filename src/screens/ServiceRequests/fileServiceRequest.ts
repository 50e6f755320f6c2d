import { isEqual } from '@habitra/utils'
import { isRefused } from '../../utils/http'
import type { NewServiceRequestPayload } from '../../utils/serviceRequests'
import { writeSurely } from '../../utils/sureWrites'
import { createServiceRequest, listServiceRequests, type InUnit } from './api'
import type { ServiceRequestRecord } from './records'

export interface NewServiceRequest extends InUnit {
  payload: NewServiceRequestPayload
  /** Names the form: what is sent from it again is the same request, whatever was changed meanwhile. */
  formKey?: string
}

interface Filing {
  request: NewServiceRequest
  /** The requests from before: one that says the same was filed on purpose. */
  known: readonly string[]
}

/** What was sent without an answer, and could not be looked for. */
const unanswered = new Set<Filing>()

const asFirstSent = new WeakSet<ServiceRequestRecord>()
/** Whether a request turned out to have been filed at an earlier try, without what was changed after it. */
export const isAsFirstSent = (request: ServiceRequestRecord) => asFirstSent.has(request)

/** Creates a request, once: when a reply gets lost, the platform's list tells whether the request is there. */
export async function fileServiceRequest(filing: Filing) {
  const earlier = [...unanswered].find(({ request }) => isSameRequest(request, filing.request))
  const filed = earlier && (await findFiled(earlier))
  if (earlier) unanswered.delete(earlier)
  if (filed) {
    if (!isEqual(earlier?.request.payload, filing.request.payload)) asFirstSent.add(filed)
    return filed
  }
  try {
    return await writeSurely({ write: () => createServiceRequest(filing.request), read: () => findFiled(filing) })
  } catch (error) {
    if (!isRefused(error)) unanswered.add(filing)
    throw error
  }
}

/** What has become urgent is filed anew: twice is better than too late. */
const isSameRequest = (earlier: NewServiceRequest, { unitId, payload, formKey }: NewServiceRequest) =>
  earlier.unitId === unitId &&
  earlier.payload.category_id === payload.category_id &&
  (earlier.payload.is_emergency || !payload.is_emergency) &&
  ((formKey !== undefined && earlier.formKey === formKey) || earlier.payload.objective_text === payload.objective_text)

const HOUR = 3_600_000

/** The newest come first. */
async function findFiled({ request: { unitId, payload }, known }: Filing) {
  const { records } = await listServiceRequests({ unitId, page: 1, state: 'open' })
  return records.find(
    (record) =>
      !known.includes(record.service_request_id) &&
      Date.parse(record.created_at) > Date.now() - HOUR &&
      holds(record, payload),
  )
}

const holds = (record: ServiceRequestRecord, payload: NewServiceRequestPayload) =>
  record.objective_text.trim() === payload.objective_text.trim() &&
  record.category_id === payload.category_id &&
  (record.subcategory_id ?? null) === payload.subcategory_id &&
  record.is_emergency === payload.is_emergency &&
  record.entry_instructions.trim() === payload.entry_instructions.trim() &&
  record.appt_pref_loc_date === payload.appt_pref_local_date &&
  record.objective_media.length === (payload.photos?.length ?? 0)
