import type { PickedImage } from '@habitra/native-ui'
import { array, boolean, date, object, string, type Schema } from 'yup'
import type { NewServiceRequestPayload } from '../../../utils/serviceRequests'
import type { AppointmentValues } from './AppointmentFields'
import { localeStrings } from './strings'

export interface NewServiceRequestFormValues
  extends
    AppointmentValues,
    Omit<NewServiceRequestPayload, 'category_id' | 'photos' | 'appt_pref_local_date' | 'appt_pref_timeframe'> {
  category_id: string | null
  /** One at most; absent once a photo has been taken back. */
  photos?: PickedImage[] | null
}

export const MAX_DESCRIPTION = 1000
export const MAX_INSTRUCTIONS = 280

/** Texts are measured without their outer blanks, and sent with them. */
export const createSchema = () =>
  object({
    workspace_id: string().required().oneOf(['work-order', 'resident-issue']).label(localeStrings.request_type),
    category_id: string().nullable().required().label(localeStrings.service_category),
    subcategory_id: string().nullable().label(localeStrings.service_subcategory),
    entry_permission: string().required().oneOf(['anytime', 'contactFirst']).label(localeStrings.entry_preference),
    entry_instructions: string().trim().max(MAX_INSTRUCTIONS).label(localeStrings.entry_instructions),
    is_emergency: boolean().label(localeStrings.urgent_request),
    objective_text: string().trim().required().max(MAX_DESCRIPTION).label(localeStrings.description),
    photos: array().nullable().label(localeStrings.photos),
    appt_pref_local_date: date().nullable().label(localeStrings.appointment_date),
    appt_pref_timeframe: string().nullable().label(localeStrings.appointment_time),
  } satisfies Record<keyof NewServiceRequestFormValues, Schema>)
