import { object, string } from 'yup'
import type { UnitAccess } from './types'

/** The least that a maker's SDK needs of a mobile credential. */
export const minimalResidentMobileCodeTypeSchema = object({
  credential: object({
    pass: object({ credential_type: string().required(), credential: object().required() }).required(),
  }).required(),
})

/**
 * Leaves out the resident's mobile credentials that couldn't open a door. Guests' credentials are on the guests'
 * phones.
 */
export function filterInvalidResidentMobileAccess(access: UnitAccess): UnitAccess {
  const usable = access.resident.mobile.filter((credential) =>
    minimalResidentMobileCodeTypeSchema.isValidSync(credential, { strict: true }),
  )
  return { ...access, resident: { ...access.resident, mobile: usable } }
}
