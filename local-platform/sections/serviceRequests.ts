/*
 * Keeps a unit's service requests and their comments, for the residents' routes and for the
 * staff's controls. `fileServiceRequest` builds a record; later changes to it pass through
 * `change`, which compares and raises `rev`, so a writer with an outdated copy is refused. Staff
 * actions also notify the unit's residents through `notifyResidents`. Photos are stored as bare
 * paths, and `sent` adds the host just before a request goes out, so replies that hold a request
 * must pass through it.
 */
import type { NewServiceRequestPayload, ServiceRequestStatus } from '../../src/utils/serviceRequests'
import { flag, list, nullable, object, oneOf, optional, Problem, text } from '../check'
import { paged, pages } from '../paging'
import { found, inUnit, Refusal } from '../router'
import type { World } from '../world'
import { notifyResidents, type EventType, type LocalizedNames } from './notifications'
import { storeFile } from './uploads'
import type { Unit } from './units'
import type { Resident } from './users'

export type ServiceRequestPerson = {
  id: string
  display_name: string
  profile_image: string | null
  resident?: boolean
}
type Kind = { id: string; display_names: LocalizedNames; icon?: string | null }
/** `url` is a path; the replies put the platform's address before it. */
type Photo = { content_type: string; url: string }
type Workspace = 'work-order' | 'resident-issue'

export type ServiceRequestRecord = {
  service_request_id: string
  friendly_id: string
  /** Changes with every write. */
  rev: string
  workspace_id: Workspace
  workspace: Kind
  category_id: string
  category: Kind
  subcategory_id?: string | null
  subcategory?: Kind | null
  objective_text: string
  is_emergency: boolean
  entry_permission: 'anytime' | 'contactFirst'
  entry_instructions: string
  created_at: string
  created_by_id: string
  created_by: ServiceRequestPerson
  place_id: string
  place: { id: string; name: string }
  unit_id: number
  unit: { id: number; marketing_name: string }
  objective_media: { thumbnail: Photo; preview: Photo; full: Photo }[]
  appt_pref_loc_date?: string | null
  appt_pref_timeframe?: 'morning' | 'afternoon' | 'anytime' | null
  assignee_id?: string | null
  assignee?: ServiceRequestPerson | null
  is_open: boolean
  can_rate: boolean
  can_reopen: boolean
  completed_at?: string | null
  completed_by_id?: string | null
  completed_by?: ServiceRequestPerson | null
  reopen_until?: string | null
  rating?: { rated_at: string; rating: number; comment: string } | null
}

export type ServiceRequestComment = {
  id: string
  created_by_id: string
  created_by: ServiceRequestPerson
  created_at: string
  text: string
  note_type?: string
  resident_visible?: true
}

export type ServiceRequestCategory = {
  id: string
  workspace: Workspace
  /** The workspace for a category, a category's id for its subcategory. */
  parent: string
  display_names: LocalizedNames
  enabled: boolean
  hide_from_residents?: boolean
  type?: 'category' | 'subcategory'
  icon_id?: string | null
  set_task_to_urgent?: boolean
  res_confirm_urgent_text?: LocalizedNames | null
  resident_instructions?: LocalizedNames | null
}

const workspaces = [
  { id: 'work-order', display_names: { en: 'Maintenance', es: 'Mantenimiento' } },
  { id: 'resident-issue', display_names: { en: 'Resident issue', es: 'Asunto de residentes' } },
] as const

export const residentPerson = ({ id, first_name, last_name }: Pick<Resident, 'id' | 'first_name' | 'last_name'>) => ({
  id: `resident-${id}`,
  display_name: `${first_name} ${last_name}`,
  profile_image: null,
  resident: true,
})

/** Whoever answers and closes the requests. */
export const staff: ServiceRequestPerson = { id: 'staff-1', display_name: 'Morgan Ellis', profile_image: null }

/**
 * The least a caller must bring; `fileServiceRequest` derives or defaults the rest.
 */
type Filed = Pick<ServiceRequestRecord, 'category_id' | 'objective_text' | 'created_at' | 'created_by'>

/**
 * Asks for just these members, so that a request can be filed for something less than a complete
 * `Unit`.
 */
export type ServicedUnit = Pick<Unit, 'id' | 'marketing_name'> & {
  property: { serviceRequestCategories: ServiceRequestCategory[] }
}

/** An open request, unless the record says more. */
export function fileServiceRequest(
  { id, marketing_name, property }: ServicedUnit,
  number: number,
  record: Filed & Partial<ServiceRequestRecord>,
): ServiceRequestRecord {
  // Serves categories and subcategories alike, since both stand in one list. It looks at the id
  // alone; whether the kind is enabled and has the right parent is checked in the POST route.
  const kindOf = (kind: string) => {
    const { display_names, icon_id = null } = found(
      property.serviceRequestCategories.find((each) => each.id === kind),
      `category ${kind}`,
    )
    return { id: kind, display_names, icon: icon_id }
  }
  // The ids are needed here to build the objects that belong to them, such as `workspace` and
  // `category`. An absent `workspace_id` means 'work-order'.
  const { workspace_id = 'work-order', category_id, subcategory_id = null, created_by } = record
  const { display_names } = found(
    workspaces.find((each) => each.id === workspace_id),
    'workspace',
  )
  // Later spreads win: defaults first, then the open state, then the caller's record, so a record
  // with `is_open: false` is filed as closed. A member present with the value undefined would also
  // overwrite its default, so leave out what isn't known. The number 12 gives "request-12" and
  // "SR-12".
  return {
    service_request_id: `request-${number}`,
    friendly_id: `SR-${number}`,
    rev: '1',
    workspace_id,
    workspace: { id: workspace_id, display_names, icon: null },
    category: kindOf(category_id),
    subcategory_id,
    subcategory: subcategory_id ? kindOf(subcategory_id) : null,
    is_emergency: false,
    entry_permission: 'anytime',
    entry_instructions: '',
    created_by_id: created_by.id,
    place_id: `place-${id}`,
    place: { id: `place-${id}`, name: marketing_name },
    unit_id: id,
    unit: { id, marketing_name },
    objective_media: [],
    ...opened,
    ...record,
  }
}

/**
 * Used both for filing and for reopening, so it must name every member that `closeRequest` or a
 * rating sets; one left out would survive a reopening. Reading it in `fileServiceRequest` above is
 * fine as long as that runs after this module has loaded.
 */
const opened = {
  is_open: true,
  can_rate: false,
  can_reopen: false,
  completed_at: null,
  completed_by_id: null,
  completed_by: null,
  reopen_until: null,
  rating: null,
}

/** What each of the lists holds. */
const lists: Record<ServiceRequestStatus, (request: ServiceRequestRecord) => boolean> = {
  open: ({ is_open }) => is_open,
  completed: ({ is_open }) => !is_open,
}
/**
 * Feeds the check of the `state` query, so a list added above is accepted there too.
 */
const states = Object.keys(lists) as ServiceRequestStatus[]

export const photoOf = (content_type: string, url: string) => {
  const photo = { content_type, url }
  // One file stands in for all three sizes, and the three members share one object; `sent` makes
  // separate copies for the reply.
  return { thumbnail: photo, preview: photo, full: photo }
}

export const requestOf = (unit: Unit, id: string) =>
  found(
    unit.serviceRequests.find(({ service_request_id }) => service_request_id === id),
    'service request',
  )

/** The request as it is sent, its photos with their full addresses. */
function sent(request: ServiceRequestRecord, { host }: Record<string, unknown>) {
  // The host comes from the request's own headers, so the address is one under which the client
  // has just reached the platform.
  const withHost = ({ content_type, url }: Photo) => ({ content_type, url: `http://${String(host)}${url}` })
  const objective_media = request.objective_media.map(({ thumbnail, preview, full }) => ({
    thumbnail: withHost(thumbnail),
    preview: withHost(preview),
    full: withHost(full),
  }))
  // A copy: the stored record keeps its bare paths, and the host isn't added a second time on the
  // next read.
  return { ...request, objective_media }
}

/** Refuses whoever hasn't seen the latest record. */
function change(request: ServiceRequestRecord, rev: string, changes: Partial<ServiceRequestRecord>) {
  // Throws before anything is written, so a refused change leaves the record as it was.
  if (rev !== request.rev) throw new Refusal(409, 'The service request has changed meanwhile')
  // `rev` comes last, so `changes` can't override it: "9" becomes "10". The record is altered in
  // place and thus stays the same entry in the unit's list.
  return Object.assign(request, changes, { rev: String(Number(rev) + 1) })
}

/** It can be rated, and opened again for so many days. */
export const closeRequest = (request: ServiceRequestRecord, reopenDays = 3) =>
  change(request, request.rev, {
    is_open: false,
    can_rate: true,
    can_reopen: reopenDays > 0,
    reopen_until: reopenDays > 0 ? new Date(Date.now() + reopenDays * 86_400_000).toISOString() : null,
    completed_at: new Date().toISOString(),
    completed_by_id: staff.id,
    completed_by: staff,
  })

/**
 * For requests that are well-formed but not possible here, answered with 422; an outdated `rev`
 * gets 409 instead.
 */
function demand(isAllowed: boolean, reason: string) {
  if (!isAllowed) throw new Refusal(422, reason)
}

function addComment(unit: Unit, id: string, comment: Omit<ServiceRequestComment, 'created_at' | 'created_by_id'>) {
  // The author's id is taken from `created_by`, so the two can't disagree.
  const dated = { ...comment, created_by_id: comment.created_by.id, created_at: new Date().toISOString() }
  // Newest first, in a new list; the first comment on a request starts from an empty one.
  unit.serviceRequestComments.set(id, [dated, ...(unit.serviceRequestComments.get(id) ?? [])])
  return dated
}

/** What the community's staff do to a request. Each resident of the unit hears of it. */
export function createStaffControls(platform: { world: World }) {
  // Staff give just the request's id, so all units are searched for the one that holds it.
  // `platform.world` is read anew at each call, so the controls follow if another world is put in
  // its place.
  const find = (id: string) => {
    const isHere = (unit: Unit) => unit.serviceRequests.some(({ service_request_id }) => service_request_id === id)
    const unit = found(platform.world.units.find(isHere), `service request ${id}`)
    return { unit, request: requestOf(unit, id) }
  }
  const tell = (unit: Unit, event_type: EventType, { service_request_id }: ServiceRequestRecord, body: string) => {
    // `service_request_id` isn't optional here: `addNotification` throws for the service request
    // events without it.
    const about = { event_type, custom_data: { service_request_id } }
    notifyResidents(platform.world, unit, { ...about, title: 'Service request', body })
  }
  return {
    answerServiceRequest({ id, text }: { id: string; text: string }) {
      const { unit, request } = find(id)
      addComment(unit, id, { id: `comment-${platform.world.newId()}`, created_by: staff, text, resident_visible: true })
      tell(unit, 'service-request-note-create', request, text)
    },

    closeServiceRequest({ id, reopenDays }: { id: string; reopenDays?: number }) {
      const { unit, request } = find(id)
      // `closeRequest` passes the record's own `rev`, so it can't be refused as outdated, yet it
      // raises it, and a resident holding the earlier one gets 409. Without `reopenDays` its
      // default of 3 applies, putting `reopen_until` 3 × 86,400,000 = 259,200,000 ms ahead; with 0
      // the request can't be reopened and `reopen_until` is null.
      closeRequest(request, reopenDays)
      tell(unit, 'service-request-complete', request, `#${request.friendly_id} is closed`)
    },
  }
}

const timeframe = nullable(oneOf('morning', 'afternoon', 'anytime'))
const localDate = nullable(text({ matching: /^\d{4}-\d\d-\d\d$/, as: 'a date like "2025-03-04"' }))
const rev = text({ min: 1 })

function checkAppointment({ appt_pref_local_date: day, appt_pref_timeframe: half }: Record<string, unknown>) {
  // Compares whether each is null: a day with a null timeframe gives false !== true and is
  // refused, while two nulls or two values pass.
  if ((day === null) !== (half === null)) throw new Problem('body must have both or neither of the appointment fields')
}

export const serviceRequestRoutes = [
  inUnit(
    'GET /v2/units/:unitId/service-requests',
    { query: object({ ...pages, state: optional(oneOf(...states)) }) },
    ({ unit, query, headers }) =>
      paged(
        unit.serviceRequests
          .filter((request) => !query.state || lists[query.state](request))
          .map((request) => sent(request, headers)),
        query,
      ),
  ),

  inUnit('GET /v2/units/:unitId/service-requests/:id', ({ unit, params, headers }) => ({
    service_request: sent(requestOf(unit, params.id), headers),
  })),

  inUnit(
    'POST /v2/units/:unitId/service-requests',
    {
      body: object({
        workspace_id: oneOf('work-order', 'resident-issue'),
        category_id: text({ min: 1 }),
        subcategory_id: nullable(text({ min: 1 })),
        objective_text: text({ min: 1, max: 1000 }),
        is_emergency: flag,
        entry_permission: oneOf('anytime', 'contactFirst'),
        entry_instructions: text({ max: 280 }),
        photos: optional(
          nullable(list(object({ binary: text({ min: 1 }), content_type: text({ min: 1 }) }), { max: 1 })),
        ),
        appt_pref_local_date: localDate,
        appt_pref_timeframe: timeframe,
      } satisfies Record<keyof NewServiceRequestPayload, unknown>),
    },
    ({ world, unit, resident, body, headers }) => {
      // `photos` and `appt_pref_local_date` are taken out because the record holds them under
      // other names and, for photos, in another form; the remaining members go in unchanged.
      const { photos, appt_pref_local_date, ...record } = body
      checkAppointment(body)
      // A category's parent is its workspace and a subcategory's parent is its category, so one
      // test serves both levels. A subcategory of some other category fails even if it is enabled.
      const offered = (id: string | null, parent: string) =>
        unit.property.serviceRequestCategories.some((each) => each.id === id && each.parent === parent && each.enabled)
      // These demands run before a photo is stored or an id is taken, so a refused request leaves
      // nothing behind.
      demand(offered(body.category_id, body.workspace_id), 'No such category')
      demand(body.subcategory_id === null || offered(body.subcategory_id, body.category_id), 'No such subcategory')
      demand(!body.is_emergency || unit.features.urgent_request === true, 'No urgent requests here')
      const request = fileServiceRequest(unit, world.newId(), {
        ...record,
        appt_pref_loc_date: appt_pref_local_date,
        created_at: new Date().toISOString(),
        created_by: residentPerson(resident),
        objective_media: (photos ?? []).map(({ binary, content_type }) => {
          const file = { name: 'photo', type: content_type, content: Buffer.from(binary, 'base64') }
          // Stores just the path, beginning with a slash, as `sent` puts the host directly before
          // it.
          return photoOf(content_type, `/${storeFile(world, file)}/photo`)
        }),
      })
      unit.serviceRequests.unshift(request)
      return { service_request: sent(request, headers) }
    },
  ),

  inUnit(
    'PATCH /v2/units/:unitId/service-requests/:id',
    { body: object({ rev, appt_pref_local_date: localDate, appt_pref_timeframe: timeframe }) },
    ({ unit, params, body, headers }) => {
      checkAppointment(body)
      const request = requestOf(unit, params.id)
      // The body's `appt_pref_local_date` is called `appt_pref_loc_date` in the record. Two nulls
      // clear the appointment.
      const { appt_pref_local_date: appt_pref_loc_date, appt_pref_timeframe } = body
      change(request, body.rev, { appt_pref_loc_date, appt_pref_timeframe })
      return { service_request: sent(request, headers) }
    },
  ),

  inUnit(
    'POST /v2/units/:unitId/service-requests/:id/rate',
    { body: object({ rating: oneOf(0, 10), feedback: text({ min: 1, max: 300 }), rev }) },
    ({ unit, params, body: { rating, feedback, rev }, headers }) => {
      const request = requestOf(unit, params.id)
      const rated = { rated_at: new Date().toISOString(), rating, comment: feedback }
      // The rating and the end of `can_rate` are written in one change, so `rev` rises once.
      change(request, rev, { rating: rated, can_rate: false })
      return { service_request: sent(request, headers) }
    },
  ),

  inUnit(
    'POST /v2/units/:unitId/service-requests/:id/reopen',
    { body: object({ rev }) },
    ({ unit, params, body, headers }) => {
      const request = requestOf(unit, params.id)
      // Comes before the check of `rev`, so a request that can't be reopened gets 422 even from an
      // outdated copy. `opened` sets `can_reopen` to false, so a second reopening is refused until
      // the request is closed again.
      demand(request.can_reopen, 'The service request stays closed')
      change(request, body.rev, opened)
      return { service_request: sent(request, headers) }
    },
  ),

  inUnit('GET /v2/units/:unitId/service-requests/:id/feedback', ({ unit, params }) => {
    // Called just for its check that the request exists in this unit; the result isn't used.
    requestOf(unit, params.id)
    return {}
  }),

  inUnit('GET /v2/units/:unitId/service-requests/:id/comments', { query: object(pages) }, ({ unit, params, query }) => {
    const { service_request_id } = requestOf(unit, params.id)
    return paged(unit.serviceRequestComments.get(service_request_id) ?? [], query)
  }),

  inUnit(
    'POST /v2/units/:unitId/service-requests/:id/comments',
    { body: object({ text: text({ min: 1, max: 300 }) }) },
    ({ world, unit, resident, params, body }) => {
      const { service_request_id } = requestOf(unit, params.id)
      // Goes through the same `addComment` as a staff answer, but notifies nobody. The request's
      // `rev` stays as it is, so commenting doesn't make a pending change outdated.
      const comment = { id: `comment-${world.newId()}`, created_by: residentPerson(resident), text: body.text }
      return { comment: addComment(unit, service_request_id, comment) }
    },
  ),

  inUnit('GET /v2/units/:unitId/service-requests/categories', ({ unit }) => ({
    workspaces,
    categories: unit.property.serviceRequestCategories,
  })),

  inUnit('GET /v2/units/:unitId/service-requests/new', ({ unit: { property } }) => ({
    location: {
      id: String(property.id),
      name: property.marketing_name,
      short_name: property.marketing_name,
      org_id: property.organization.uuid,
      org_name: 'Juniper Living',
      timezone: property.timezone,
      feature_appointments_enabled: true,
      feature_messages_enabled: true,
      feature_package_enabled: true,
      office_hours: Object.fromEntries(
        ['monday', 'tuesday', 'wednesday', 'thursday', 'friday'].map((day) => [
          day,
          [{ start: '09:00', end: '18:00' }],
        ]),
      ),
    },
  })),
]
