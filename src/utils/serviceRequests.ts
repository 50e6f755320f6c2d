/** How a request stands, as the platform's lists are asked for it. */
export type ServiceRequestStatus = 'open' | 'completed'

/** Staff may come at any time, or ask the resident first. */
export type EntryPermission = 'anytime' | 'contactFirst'

export type AppointmentTimeframe = 'morning' | 'afternoon' | 'anytime'

export interface NewServiceRequestPayload {
  workspace_id: string
  category_id: string
  subcategory_id: string | null
  objective_text: string
  is_emergency: boolean
  entry_permission: EntryPermission
  entry_instructions: string
  /** Base64; one at most. */
  photos?: { binary: string; content_type: string }[] | null
  /** "yyyy-MM-dd" where the unit is. */
  appt_pref_local_date: string | null
  appt_pref_timeframe: AppointmentTimeframe | null
}

/** What the form for a new request starts with. */
export type NewServiceRequestParams = {
  subcategory_id?: string
  /** The app goes home afterwards. */
  from_troubleshooting?: boolean
} & Partial<
  Omit<NewServiceRequestPayload, 'subcategory_id' | 'photos' | 'appt_pref_local_date' | 'appt_pref_timeframe'>
>
