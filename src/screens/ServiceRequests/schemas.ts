/*
 * Describes as JSON schemas what the app accepts as a request, category, workspace, comment or
 * meta record, and compiles each into a validator. Small schemas for people, kinds and photos are
 * combined into larger ones, and `oneOf` ties together fields that only make sense jointly. Where
 * a normaliser is given it works before the check, so the schemas can be stricter than the data
 * that arrives.
 */
import type { Schema } from '@cfworker/json-schema'
import { compileSchema } from '../../utils/compileSchema'
import {
  dateTime,
  flag,
  idText,
  listOf,
  oneOf,
  only,
  orNull,
  record,
  text,
  wholeNumber,
  type Fields,
} from '../../utils/jsonSchema'
import type { ServiceRequestStatus } from '../../utils/serviceRequests'
import { normaliseCategory, normaliseMeta, normaliseServiceRequest } from './normalise'
import { WEEKDAYS } from './records'
import type {
  ServiceRequestCategory,
  ServiceRequestComment,
  ServiceRequestRecord,
  ServiceRequestsMeta,
  ServiceRequestWorkspace,
} from './records'

const number: Schema = { type: 'number' }
const unitId = wholeNumber(1)

/** The fields are absent or null. */
const without = (...names: string[]) => record({}, Object.fromEntries(names.map((name) => [name, { type: 'null' }])))

/**
 * For a subcategory, id and kind must both be there, or both be absent or null. An id of null next
 * to a filled `subcategory` fits neither branch and is refused.
 */
const bothOrNeither = (fields: Fields): Schema => ({ oneOf: [without(...Object.keys(fields)), record(fields)] })

/**
 * English is required and Spanish may be missing, so English is the text to fall back on.
 */
const localizedNames = record({ en: idText }, { es: idText })
const icon = orNull(idText)
const kind = record({ id: idText, display_names: localizedNames }, { icon })
const person = { id: idText, display_name: idText, profile_image: icon }
/**
 * Must carry `resident: true`, whereas staff may leave the flag out. No person fits both schemas,
 * which the `oneOf` for a comment's author depends on.
 */
const resident = record({ ...person, resident: only(true) })
const staff = record(person, { resident: only(false) })
const photo = record({ content_type: idText, url: idText })
const timeframe = oneOf('morning', 'afternoon', 'anytime')

/**
 * An open request may have an assignee but no trace of completion, rating or reopening.
 * `normaliseServiceRequest` clears a stray rating beforehand, so that alone does not get a request
 * refused.
 */
const open: Schema = {
  allOf: [
    record({ is_open: only(true), can_rate: only(false), can_reopen: only(false) }),
    without('completed_at', 'completed_by_id', 'completed_by', 'reopen_until', 'rating'),
    bothOrNeither({ assignee_id: idText, assignee: staff }),
  ],
}

/**
 * Whole numbers only: 0 and 10 pass, 7.5 does not. The comment may be empty.
 */
const rating = record({ rated_at: dateTime, rating: { type: 'integer', minimum: 0, maximum: 10 }, comment: text })
/**
 * A rated request must have `can_rate` false; an unrated one may have either value. A date in
 * `reopen_until` is allowed only while `can_reopen` is true, and may be missing even then.
 */
const closed: Schema = {
  allOf: [
    record({ is_open: only(false), completed_at: dateTime, completed_by_id: idText, completed_by: staff }),
    { oneOf: [record({ can_rate: only(false), rating }), { allOf: [record({ can_rate: flag }), without('rating')] }] },
    {
      oneOf: [
        record({ can_reopen: only(true) }, { reopen_until: orNull(dateTime) }),
        { allOf: [record({ can_reopen: only(false) }), without('reopen_until')] },
      ],
    },
  ],
}

/**
 * Typed by status, so a status added to `ServiceRequestStatus` does not compile until it has a
 * schema here. `serviceRequest` accepts a record that fits any of them.
 */
const states: Record<ServiceRequestStatus, Schema> = { open, completed: closed }

/**
 * The plain fields and the `allOf` rules apply together. The rules cover what a list of fields
 * cannot say: subcategory and appointment come in pairs, and the fields about completion agree
 * with `is_open`.
 */
const serviceRequest: Schema = {
  ...record(
    {
      service_request_id: idText,
      friendly_id: idText,
      rev: idText,
      workspace_id: idText,
      workspace: kind,
      category_id: idText,
      category: kind,
      entry_permission: oneOf('anytime', 'contactFirst'),
      entry_instructions: text,
      is_emergency: flag,
      objective_text: text,
      created_at: dateTime,
      created_by_id: idText,
      created_by: resident,
      place_id: idText,
      place: record({ id: idText, name: text }),
      unit_id: unitId,
      unit: record({ id: unitId, marketing_name: idText }),
      objective_media: listOf(record({ thumbnail: photo, preview: photo, full: photo })),
    },
    { geo_location: orNull(record({ lat: number, long: number })) },
  ),
  allOf: [
    bothOrNeither({ subcategory_id: idText, subcategory: kind }),
    { anyOf: Object.values(states) },
    bothOrNeither({
      appt_pref_loc_date: { type: 'string', pattern: '^\\d{4}-\\d{2}-\\d{2}$' },
      appt_pref_timeframe: timeframe,
    }),
  ],
}

const category = record(
  { id: idText, display_names: localizedNames, workspace: orNull(idText) },
  {
    parent: orNull(idText),
    hide_from_residents: flag,
    icon_id: icon,
    res_confirm_urgent_text: orNull(localizedNames),
    resident_instructions: orNull(localizedNames),
    set_task_to_urgent: flag,
    enabled: flag,
    type: oneOf('category', 'subcategory'),
  },
)

/**
 * `text` must not be empty here, unlike a request's `objective_text`. Residents and staff may both
 * write comments, while a request's `created_by` has to be a resident.
 */
const comment = record(
  {
    id: idText,
    created_by_id: idText,
    created_by: { oneOf: [resident, staff] },
    created_at: dateTime,
    text: idText,
  },
  { note_type: text, resident_visible: only(true) },
)

const timeOfDay: Schema = { type: 'string', pattern: '^\\d{2}:\\d{2}$' }
const slots = listOf(record({}, { start: timeOfDay, end: timeOfDay }))
const meta = record({
  location: record({
    id: idText,
    name: text,
    short_name: text,
    org_id: text,
    org_name: text,
    timezone: idText,
    feature_appointments_enabled: flag,
    feature_messages_enabled: flag,
    feature_package_enabled: flag,
    office_hours: record({}, Object.fromEntries(WEEKDAYS.map((day) => [day, slots]))),
  }),
})

/**
 * The `$id` is the name that error messages give the schema, and the second argument names the
 * field whose value they quote as the resource id.
 */
export const validateServiceRequest = compileSchema<ServiceRequestRecord>(
  { $id: 'serviceRequest', ...serviceRequest },
  'service_request_id',
  normaliseServiceRequest,
)
export const validateCategory = compileSchema<ServiceRequestCategory>(
  { $id: 'serviceRequestCategory', ...category },
  'id',
  normaliseCategory,
)
/**
 * Has no normaliser, and both fields may be missing; they are checked where present.
 */
export const validateWorkspace = compileSchema<ServiceRequestWorkspace>(
  { $id: 'serviceRequestWorkspace', ...record({}, { id: idText, display_names: localizedNames }) },
  'id',
)
export const validateComment = compileSchema<ServiceRequestComment>({ $id: 'serviceRequestComment', ...comment }, 'id')
/**
 * Without an id field, as the meta record has no id of its own.
 */
export const validateServiceRequestsMeta = compileSchema<ServiceRequestsMeta>(
  { $id: 'serviceRequestsMeta', ...meta },
  undefined,
  normaliseMeta,
)
