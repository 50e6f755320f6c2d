import type { LocalizedNames } from '../../utils/localizedText'
import type { AppointmentTimeframe, EntryPermission } from '../../utils/serviceRequests'

/** A resident if `resident` is true, otherwise staff. */
export interface ServiceRequestPerson {
  id: string
  display_name: string
  profile_image: string | null
  resident?: boolean
}

/** A workspace, category or subcategory as a request names it. */
export interface ServiceRequestKind {
  id: string
  display_names: LocalizedNames
  icon?: string | null
}

interface Photo {
  content_type: string
  url: string
}

interface ServiceRequestRating {
  rated_at: string
  /** 0 to 10 */
  rating: number
  comment: string
}

export interface ServiceRequestRecord {
  service_request_id: string
  /** The number that the resident reads, behind a "#". */
  friendly_id: string
  /** Changes with every write; the next write names it. */
  rev: string
  workspace_id: string
  workspace: ServiceRequestKind
  category_id: string
  category: ServiceRequestKind
  subcategory_id?: string | null
  subcategory?: ServiceRequestKind | null
  entry_permission: EntryPermission
  entry_instructions: string
  is_emergency: boolean
  /** The problem in the resident's words. */
  objective_text: string
  objective_media: { thumbnail: Photo; preview: Photo; full: Photo }[]
  created_at: string
  created_by_id: string
  created_by: ServiceRequestPerson
  place_id: string
  place: { id: string; name: string }
  unit_id: number
  unit: { id: number; marketing_name: string }
  geo_location?: { lat: number; long: number } | null
  is_open: boolean
  completed_at?: string | null
  completed_by_id?: string | null
  completed_by?: ServiceRequestPerson | null
  assignee_id?: string | null
  assignee?: ServiceRequestPerson | null
  can_rate: boolean
  rating?: ServiceRequestRating | null
  can_reopen: boolean
  reopen_until?: string | null
  /** "yyyy-MM-dd" where the unit is; requests that set it call it `appt_pref_local_date`. */
  appt_pref_loc_date?: string | null
  appt_pref_timeframe?: AppointmentTimeframe | null
}

/** A category, or a subcategory of the one that `parent` names. */
export interface ServiceRequestCategory {
  id: string
  /** A category's is its workspace. */
  parent?: string | null
  workspace: string | null
  display_names: LocalizedNames
  enabled?: boolean
  hide_from_residents?: boolean
  icon_id?: string | null
  /** What the resident confirms before an urgent request. */
  res_confirm_urgent_text?: LocalizedNames | null
  resident_instructions?: LocalizedNames | null
  set_task_to_urgent?: boolean
  type?: 'category' | 'subcategory'
}

export interface ServiceRequestWorkspace {
  /** "work-order" for repairs, "resident-issue" for the office; others are not offered. */
  id: string
  display_names: LocalizedNames
}

export interface ServiceRequestCategories {
  /** Categories and subcategories together. */
  categories: ServiceRequestCategory[]
  workspaces: ServiceRequestWorkspace[]
  default_res_confirm_urgent_text?: LocalizedNames
}

export interface ServiceRequestComment {
  id: string
  created_by_id: string
  created_by: ServiceRequestPerson
  created_at: string
  text: string
  note_type?: string
  resident_visible?: true
}

export const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const

/** Times as "HH:MM". */
export interface OfficeHoursSlot {
  start: string
  end: string
}

export interface ServiceRequestLocation {
  id: string
  name: string
  short_name: string
  org_id: string
  org_name: string
  timezone: string
  feature_appointments_enabled: boolean
  feature_messages_enabled: boolean
  feature_package_enabled: boolean
  /** A day without slots is absent. */
  office_hours: Partial<Record<(typeof WEEKDAYS)[number], OfficeHoursSlot[]>>
}

/** What a new request needs to know. */
export interface ServiceRequestsMeta {
  /** Null where the community has none, or none that can be read. */
  location: ServiceRequestLocation | null
  default_res_confirm_urgent_text?: LocalizedNames | null
}
