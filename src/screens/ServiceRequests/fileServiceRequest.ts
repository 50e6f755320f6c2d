import { isRefused } from '../../utils/http'
import type { NewServiceRequestPayload } from '../../utils/serviceRequests'
import { writeSurely } from '../../utils/sureWrites'
import { createServiceRequest, listServiceRequests, type InUnit } from './api'
import type { ServiceRequestRecord } from './records'

type NewServiceRequest = InUnit & { payload: NewServiceRequestPayload }

/** What was sent without an answer, and could not be looked for. */
const unanswered = new Set<string>()

/** Creates a request, once: when a reply gets lost, the platform's list tells whether the request is there. */
export async function fileServiceRequest(request: NewServiceRequest) {
  const sent = JSON.stringify(request)
  const filed = unanswered.has(sent) ? await findFiled(request) : undefined
  unanswered.delete(sent)
  if (filed) return filed
  try {
    return await writeSurely({ write: () => createServiceRequest(request), read: () => findFiled(request) })
  } catch (error) {
    if (!isRefused(error)) unanswered.add(sent)
    throw error
  }
}

const HOUR = 3_600_000

/** The newest come first. Older ones were filed on purpose, even if they say the same. */
async function findFiled({ unitId, payload }: NewServiceRequest) {
  const { records } = await listServiceRequests({ unitId, page: 1, state: 'open' })
  return records.find((record) => Date.parse(record.created_at) > Date.now() - HOUR && holds(record, payload))
}

const holds = (record: ServiceRequestRecord, payload: NewServiceRequestPayload) =>
  record.objective_text.trim() === payload.objective_text.trim() &&
  record.category_id === payload.category_id &&
  (record.subcategory_id ?? null) === payload.subcategory_id &&
  record.is_emergency === payload.is_emergency &&
  record.entry_instructions.trim() === payload.entry_instructions.trim() &&
  record.appt_pref_loc_date === payload.appt_pref_local_date &&
  record.objective_media.length === (payload.photos?.length ?? 0)
