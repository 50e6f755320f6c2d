/*
 * Checks how the validators repair, accept or refuse records, starting from the requests that the
 * local platform is seeded with. Validators change the object they are given, so the tests
 * validate first and then look at that same object. The tables lay a few changed fields over an
 * open or a closed request, and the remaining tests cover the error message, categories and office
 * hours.
 */
import { categories, serviceRequests } from '../../../local-platform/seed/community'
import type {
  ServiceRequestCategory,
  ServiceRequestComment,
  ServiceRequestRecord,
  ServiceRequestsMeta,
} from './records'
import { validateCategory, validateComment, validateServiceRequest, validateServiceRequestsMeta } from './schemas'

/**
 * Relies on the seed's order: the first request has to be open and the second closed.
 */
const [open, closed] = serviceRequests({
  id: 204,
  marketing_name: 'Apartment 204',
  property: { serviceRequestCategories: categories },
}) as unknown as ServiceRequestRecord[]
/**
 * `comment` is null so that a row below can show it turning into an empty text.
 */
const rating = { rated_at: '2025-03-04T21:05:00Z', rating: 10, comment: null }

test.each<[string, object | undefined, object, object]>([
  [
    'an open request was neither rated nor can it be reopened',
    open,
    { can_rate: true, rating, reopen_until: 'x' },
    { can_rate: false, rating: null, reopen_until: null },
  ],
  ['a rating without a time is none', closed, { rating: { rating: 10 } }, { rating: null }],
  ['a rating needs no comment', closed, { rating, can_rate: false }, { rating: { ...rating, comment: '' } }],
  ['a request that stays closed has no date for reopening', closed, { can_reopen: false }, { reopen_until: null }],
  ['the id stands in for a missing number', open, { friendly_id: '' }, { friendly_id: 'request-1042' }],
  [
    'half an appointment is none',
    open,
    { appt_pref_loc_date: '2025-03-04' },
    { appt_pref_loc_date: null, appt_pref_timeframe: null },
  ],
  [
    'what was left out gets its default',
    open,
    { objective_media: null, entry_permission: undefined, entry_instructions: null },
    { objective_media: [], entry_permission: 'anytime', entry_instructions: '' },
  ],
])('%s', (_why, request, arrived, expected) => {
  // A shallow copy: the seeded request keeps its own fields, but nested objects such as `rating`
  // are shared between rows.
  const record = { ...request, ...arrived } as ServiceRequestRecord
  validateServiceRequest(record)
  expect(record).toMatchObject(expected)
})

// Each row contradicts a request that is otherwise valid, so the changed fields alone cause the
// refusal.
test.each<[string, object | undefined, object]>([
  ['filed by staff', open, { created_by: { ...open?.created_by, resident: false } }],
  ['a time without its zone', open, { created_at: '2025-03-04T21:05:00' }],
  ['a subcategory without its id', open, { subcategory_id: null }],
  ['closed by nobody', closed, { completed_by: null }],
  ['rated, and can be rated again', closed, { rating, can_rate: true }],
])('refused: %s', (_why, request, arrived) => {
  // Cut off after "request-10" to fit both requests; the open one is "request-1042".
  expect(() => validateServiceRequest({ ...request, ...arrived } as ServiceRequestRecord)).toThrow(
    'data for resource id `request-10',
  )
})

// Three violations are certain: the empty `id`, the missing `created_by` and "today" as a time.
// Hence `{3,}` in the pattern, and the empty pair of backticks where the id would be.
test('a failure names the schema and every violation', () => {
  const comment = { id: '', created_by_id: 'staff-1', created_at: 'today', text: 'Hello' } as ServiceRequestComment
  expect(() => validateComment(comment)).toThrow(
    /^data for resource id `` failed to validate against schema `serviceRequestComment`(\nmessage: `.+` at `.+` with `{}`){3,}$/,
  )
  const valid = {
    ...comment,
    id: '1',
    created_at: '2025-03-04T21:05:00Z',
    created_by: open?.created_by,
  } as typeof comment
  // For a valid comment the validator returns a function. Calling it throws the usual message with
  // the given text after the schema's name, for faults found outside the schema.
  expect(() => validateComment(valid)(' is odd')).toThrow('against schema `serviceRequestComment` is odd')
})

test('texts and office hours that say nothing are dropped', () => {
  const category = {
    id: 'leak',
    workspace: 'work-order',
    display_names: { en: 'Leak' },
    res_confirm_urgent_text: { es: 'Fuga' },
  }
  // The text exists in Spanish only, and without the required `en` it is dropped as a whole.
  validateCategory(category as unknown as ServiceRequestCategory)
  expect(category.res_confirm_urgent_text).toBeNull()

  const slot = (start: string, end: string) => ({ start, end })
  const texts = { id: '1', name: '', short_name: '', org_id: '', org_name: '', timezone: 'America/Chicago' }
  const flags = { feature_appointments_enabled: true, feature_messages_enabled: true, feature_package_enabled: true }
  // Of Monday's slots the one that ends before it starts goes, while the one from 09:00 to 09:00
  // stays. Sunday's only slot has no start and Friday is null, so both days disappear.
  const office_hours = {
    monday: [slot('17:00', '09:00'), slot('09:00', '09:00')],
    sunday: [slot('', '12:00')],
    friday: null,
  }
  const meta = { default_res_confirm_urgent_text: {}, location: { ...texts, ...flags, office_hours } }
  validateServiceRequestsMeta(meta as unknown as ServiceRequestsMeta)
  expect(meta).toMatchObject({ default_res_confirm_urgent_text: null })
  expect(meta.location.office_hours).toEqual({ monday: [slot('09:00', '09:00')] })
})
