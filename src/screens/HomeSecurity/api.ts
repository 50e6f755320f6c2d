import { apiPath, authenticated, statusOf } from '../../utils/http'

/** The platform alone says "triggered": a sensor has reported something while the system was armed. */
export type SecuritySystemStatus = 'armed' | 'disarmed' | 'triggered'

export interface SecuritySystemRecord {
  status: SecuritySystemStatus
  enabled: boolean
}

/** One of the two. */
export type SecuritySystemUpdate = { status?: 'armed' | 'disarmed'; enabled?: boolean }

export class SecuritySystem {
  constructor(readonly remoteSecuritySystem: SecuritySystemRecord) {}

  get status() {
    return this.remoteSecuritySystem.status
  }
  get enabled() {
    return this.remoteSecuritySystem.enabled
  }
}

export interface SecurityEvent {
  device_id: number
  device_name: string
  /** "contact_broken" or "motion_binary"; others can occur. */
  attribute_name: string
  /** "true": opened, or motion. */
  attribute_value: string
  /** UTC; its "Z" may be missing. */
  inserted_at: string
}

type UnitId = number | undefined

const pathOf = (unitId: UnitId) => apiPath`/v2/units/${unitId}/security-system`

/** Null for a unit without a security system. */
async function getSecuritySystem(unitId: UnitId) {
  const path = pathOf(unitId)
  const api = await authenticated()
  try {
    return await api.get<SecuritySystemRecord>(path)
  } catch (error) {
    if (statusOf(error) === 404) return null
    throw error
  }
}

async function patchSecuritySystem(unitId: UnitId, update: SecuritySystemUpdate) {
  const path = pathOf(unitId)
  const api = await authenticated()
  return api.patch<SecuritySystemRecord>(path, update)
}

/** Newest first. */
async function getSecuritySystemEvents(unitId: UnitId) {
  const path = `${pathOf(unitId)}/events`
  const api = await authenticated()
  return api.get<{ security_system_events?: SecurityEvent[] }>(path)
}

/** Ends an alarm. */
async function resolveSecuritySystem(unitId: UnitId) {
  const path = apiPath`/v1/units/${unitId}/security-system/resolve`
  const api = await authenticated()
  return api.put<unknown>(path)
}

export const securitySystemApi = {
  getSecuritySystem,
  patchSecuritySystem,
  getSecuritySystemEvents,
  resolveSecuritySystem,
}
