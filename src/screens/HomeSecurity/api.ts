import { anyAnswer, answerWith, api, apiPath, statusOf } from '../../utils/http'
import { readableRecord, toText } from '../../utils/readableRecords'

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

export interface SecurityEvents {
  /** Newest first. */
  security_system_events?: SecurityEvent[]
}

type UnitId = number | undefined

const pathOf = (unitId: UnitId) => apiPath`/v2/units/${unitId}/security-system`

const statuses: unknown[] = ['armed', 'disarmed', 'triggered'] satisfies SecuritySystemStatus[]

/** What can't be read would show an armed home as one that is still to be set up. */
function isSystem({ enabled, status }: Partial<SecuritySystemRecord>) {
  const flag = toText(enabled)
  return flag === 'false' || (flag === 'true' && statuses.includes(status))
}

const completed = (system: SecuritySystemRecord): SecuritySystemRecord => ({
  ...system,
  enabled: toText(system.enabled) === 'true',
})

/** Null for a unit without a security system. */
async function getSecuritySystem(unitId: UnitId) {
  try {
    return completed(readableRecord('security system', await api.get<SecuritySystemRecord>(pathOf(unitId)), isSystem))
  } catch (error) {
    if (statusOf(error) === 404) return null
    throw error
  }
}

/** While a command waits for its reply nobody can give another: an alarm may be on by then. The system itself tells more. */
const command = { timeout: 15_000 }

async function patchSecuritySystem(unitId: UnitId, update: SecuritySystemUpdate) {
  return completed(await api.patch(pathOf(unitId), update, answerWith<SecuritySystemRecord>(isSystem), command))
}

async function getSecuritySystemEvents(unitId: UnitId) {
  return api.get<SecurityEvents>(`${pathOf(unitId)}/events`)
}

/** Ends an alarm. */
async function resolveSecuritySystem(unitId: UnitId) {
  return api.put(apiPath`/v1/units/${unitId}/security-system/resolve`, undefined, anyAnswer, command)
}

export const securitySystemApi = {
  getSecuritySystem,
  patchSecuritySystem,
  getSecuritySystemEvents,
  resolveSecuritySystem,
}
