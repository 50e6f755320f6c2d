import { isEqual } from '@habitra/utils'
import type { NewServiceRequestPayload } from '../../utils/serviceRequests'
import { createSureSending } from '../../utils/sureWrites'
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

const asFirstSent = new WeakSet<ServiceRequestRecord>()
/** Whether a request turned out to have been filed at an earlier try, without what was changed after it. */
export const isAsFirstSent = (request: ServiceRequestRecord) => asFirstSent.has(request)

const sendSurely = createSureSending<Filing>((earlier, { request }) => isSameRequest(earlier.request, request))

/** Creates a request, once: when a reply gets lost, the platform's list tells whether the request is there. */
export const fileServiceRequest = (filing: Filing) =>
  sendSurely({
    sent: filing,
    write: () => createServiceRequest(filing.request),
    find: async (sent) => {
      const filed = await findFiled(sent)
      if (filed && !isEqual(sent.request.payload, filing.request.payload)) asFirstSent.add(filed)
      return filed
    },
  })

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
