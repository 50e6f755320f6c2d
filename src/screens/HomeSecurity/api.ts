import { api, apiPath, statusOf } from '../../utils/http'
import { readableRecord } from '../../utils/readableRecords'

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

/** What is no record would show an armed home as one that is still to be set up. */
const readSystem = (reply: SecuritySystemRecord) =>
  readableRecord('security system', reply, ({ enabled }) => typeof enabled === 'boolean')

/** Null for a unit without a security system. */
async function getSecuritySystem(unitId: UnitId) {
  try {
    return readSystem(await api.get<SecuritySystemRecord>(pathOf(unitId)))
  } catch (error) {
    if (statusOf(error) === 404) return null
    throw error
  }
}

async function patchSecuritySystem(unitId: UnitId, update: SecuritySystemUpdate) {
  return readSystem(await api.patch<SecuritySystemRecord>(pathOf(unitId), update))
}

/** Newest first. */
async function getSecuritySystemEvents(unitId: UnitId) {
  return api.get<{ security_system_events?: SecurityEvent[] }>(`${pathOf(unitId)}/events`)
}

/** Ends an alarm. */
async function resolveSecuritySystem(unitId: UnitId) {
  return api.put<unknown>(apiPath`/v1/units/${unitId}/security-system/resolve`)
}

export const securitySystemApi = {
  getSecuritySystem,
  patchSecuritySystem,
  getSecuritySystemEvents,
  resolveSecuritySystem,
}
