/*
 * Holds a unit's alarm state and its log of sensor events. `watchSensor` takes one attribute state
 * of a device and may move the system from armed to triggered; the routes read the system, arm,
 * disarm or enable it, and put a triggered one back to armed. A unit may have no system until one
 * is enabled.
 */
import { either, flag, object, oneOf } from '../check'
import { found, inUnit } from '../router'
import type { AttributeState, Device } from './devices'
import type { Unit } from './units'

export type SecuritySystem = { status: 'armed' | 'disarmed' | 'triggered'; enabled: boolean }
export type SecurityEvent = {
  device_id: number
  device_name: string
  attribute_name: string
  attribute_value: string
  inserted_at: string
}

/** While armed, a door that opens or a motion triggers the alarm. */
export function watchSensor(unit: Unit, device: Device, { name, state }: AttributeState) {
  // A system that is already triggered passes this line, so further openings and motions are
  // logged too.
  if (!unit.security?.enabled || unit.security.status === 'disarmed') return
  // States are text, so the comparison is with 'true', not with a boolean; a door that closes
  // reports another state and is ignored.
  if (!['contact_broken', 'motion_binary'].includes(name) || state !== 'true') return
  unit.security.status = 'triggered'
  unit.securityEvents.unshift({
    device_id: device.id,
    device_name: device.name,
    attribute_name: name,
    attribute_value: state,
    inserted_at: new Date().toISOString(),
  })
}

const systemOf = (unit: Unit) => found(unit.security, 'security system')

export const securitySystemRoutes = [
  inUnit('GET /v2/units/:unitId/security-system', ({ unit }) => systemOf(unit)),

  inUnit(
    'PATCH /v2/units/:unitId/security-system',
    { body: either(object({ status: oneOf('armed', 'disarmed') }), object({ enabled: flag })) },
    ({ unit, body }) => {
      // Enabling creates the system when the unit has none, and the next line turns it into `{
      // status: 'disarmed', enabled: true }`. An existing system keeps its status.
      if ('enabled' in body && body.enabled) unit.security ??= { status: 'disarmed', enabled: false }
      return Object.assign(systemOf(unit), body)
    },
  ),

  inUnit('GET /v2/units/:unitId/security-system/events', ({ unit }) => ({
    security_system_events: unit.securityEvents,
  })),

  // The system stays armed.
  inUnit('PUT /v1/units/:unitId/security-system/resolve', ({ unit }) => {
    const system = systemOf(unit)
    // An armed or disarmed system is left as it is, so resolving twice changes nothing. The logged
    // events stay.
    if (system.status === 'triggered') system.status = 'armed'
  }),
]
