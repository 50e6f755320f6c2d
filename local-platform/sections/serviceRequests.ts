import { flag, list, nullable, object, oneOf, optional, text } from '../check'
import { paged, pages, pagesOf } from '../paging'
import { found, inUnit, notBuilt } from '../router'
import type { LocalizedNames } from './notifications'
import type { Unit } from './units'

export type ServiceRequestPerson = {
  id: string
  display_name: string
  profile_image: string | null
  resident?: boolean
}
type Kind = { id: string; display_names: LocalizedNames; icon?: string | null }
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

const requestOf = (unit: Unit, id: string) =>
  found(
    unit.serviceRequests.find(({ service_request_id }) => service_request_id === id),
    'service request',
  )

const timeframe = nullable(oneOf('morning', 'afternoon', 'anytime'))
const localDate = nullable(text({ matching: /^\d{4}-\d\d-\d\d$/, as: 'a date like "2025-03-04"' }))
const rev = text({ min: 1 })

export const serviceRequestRoutes = [
  inUnit(
    'GET /v2/units/:unitId/service-requests',
    { query: object({ ...pages, state: optional(oneOf('open', 'completed')) }) },
    ({ unit, query }) =>
      paged(
        unit.serviceRequests.filter(({ is_open }) => !query.state || is_open === (query.state === 'open')),
        query,
      ),
  ),

  inUnit('GET /v2/units/:unitId/service-requests/:id', ({ unit, params }) => ({
    service_request: requestOf(unit, params.id),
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
      }),
    },
    notBuilt('new service requests'),
  ),

  inUnit(
    'PATCH /v2/units/:unitId/service-requests/:id',
    { body: object({ rev, appt_pref_local_date: localDate, appt_pref_timeframe: timeframe }) },
    notBuilt('changes of service requests'),
  ),

  inUnit(
    'POST /v2/units/:unitId/service-requests/:id/rate',
    { body: object({ rating: oneOf(0, 10), feedback: text({ min: 1, max: 300 }), rev }) },
    notBuilt('ratings of service requests'),
  ),

  inUnit(
    'POST /v2/units/:unitId/service-requests/:id/reopen',
    { body: object({ rev }) },
    notBuilt('reopening of service requests'),
  ),

  inUnit('GET /v2/units/:unitId/service-requests/:id/feedback', ({ unit, params }) => {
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
    notBuilt('comments on service requests'),
  ),

  inUnit('GET /v2/units/:unitId/service-requests/categories', ({ unit }) => ({
    workspaces: [
      { id: 'work-order', display_names: { en: 'Maintenance', es: 'Mantenimiento' } },
      { id: 'resident-issue', display_names: { en: 'Resident issue', es: 'Asunto de residentes' } },
    ],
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

  inUnit(
    'PATCH /v1/units/:unitId/work-orders/:workOrderId',
    { body: object({ false_alarm: flag, comments: optional(text()) }) },
    notBuilt('work orders'),
  ),

  inUnit(
    'GET /v1/units/:unitId/work-orders',
    {
      query: object({ ...pagesOf(100), completed: optional(oneOf('true', 'false')), automated_type: optional(text()) }),
    },
    ({ query }) => paged([], query),
  ),
]
