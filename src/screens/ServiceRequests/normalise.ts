import type { LocalizedNames } from '../../utils/localizedText'
import { toText } from '../../utils/readableRecords'
import {
  WEEKDAYS,
  type OfficeHoursSlot,
  type ServiceRequestCategory,
  type ServiceRequestRecord,
  type ServiceRequestsMeta,
} from './records'
import { isUnderWay } from './status'

// The platform leaves out what it doesn't know, and keeps what a request had in an earlier state. Each function puts
// that right in the record itself.

export function normaliseServiceRequest(request: ServiceRequestRecord) {
  if (isUnderWay(request))
    Object.assign(request, { can_rate: false, can_reopen: false, reopen_until: null, rating: null })
  if (!request.can_reopen) request.reopen_until = null
  if (!request.rating?.rated_at) request.rating = null
  if (request.rating) request.rating.comment ??= ''
  request.friendly_id ||= request.service_request_id
  request.entry_instructions ||= ''
  request.entry_permission ||= 'anytime'
  if (!request.appt_pref_loc_date || !request.appt_pref_timeframe) {
    Object.assign(request, { appt_pref_loc_date: null, appt_pref_timeframe: null })
  }
  request.objective_media ??= []
  return request
}

const orNull = (names: LocalizedNames | null | undefined) => (names?.en ? names : null)

export function normaliseCategory(category: ServiceRequestCategory) {
  category.res_confirm_urgent_text = orNull(category.res_confirm_urgent_text)
  category.resident_instructions = orNull(category.resident_instructions)
  return category
}

export function normaliseMeta(meta: ServiceRequestsMeta) {
  const urgentText = meta.default_res_confirm_urgent_text
  if (!urgentText || Object.keys(urgentText).length === 0) meta.default_res_confirm_urgent_text = null

  if (!meta.location) return meta
  meta.location.timezone = toText(meta.location.timezone) ?? ''
  const hours = (meta.location.office_hours ??= {})
  for (const day of WEEKDAYS) {
    const isOpening = (slot: OfficeHoursSlot | null) => slot?.start && slot.end && slot.start <= slot.end
    const slots = hours[day]?.filter(isOpening) ?? []
    if (slots.length > 0) hours[day] = slots
    else delete hours[day]
  }
  return meta
}
