import { dateTime, intText, joined, object, oneOf, optional, text, type Checked } from '../check'
import { paged, pages, pagesOf } from '../paging'
import { inUnit } from '../router'
import type { World } from '../world'
import type { AttributeState, Device } from './devices'
import { deviceTypes } from './deviceTypes'
import type { Unit } from './units'

export type DeviceActivity = {
  id: number
  inserted_at: string
  device: string
  event: string
  description: string
  subject: string
  caused_by: unknown
  /** Not sent: what `device_ids` asks for. */
  device_id: number
}

/** The event's name and its sentence, by attribute and state. */
function eventOf(device: Device, { name, state }: AttributeState): [event: string, sentence: string] {
  const yes = state === 'true'
  const plain: Record<string, [string, string]> = {
    locked: yes ? ['locked', 'was locked'] : ['unlocked', 'was unlocked'],
    open: yes ? ['open', 'was opened'] : ['closed', 'was closed'],
    contact_broken: yes ? ['open', 'was opened'] : ['closed', 'was closed'],
    on: yes ? ['on', 'was turned on'] : ['off', 'was turned off'],
    level: [state, `was set to ${state}%`],
    mode: state === 'emergency_heat' ? ['heat', 'was set to emergency heat'] : [state, `was set to ${state}`],
    fan_mode: [`fan${state}`, `fan was set to ${state}`],
    heating_setpoint: ['heat', `was set to heat to ${state}°F`],
    cooling_setpoint: ['cool', `was set to cool to ${state}°F`],
    notifications: state === '' ? ['secure', 'moves freely again'] : ['jammed', 'is jammed'],
    motion_binary: [state, yes ? 'saw motion' : 'sees no motion'],
    leak: [state, yes ? 'found a leak' : 'is dry'],
    siren_active: yes ? ['triggered', 'is sounding'] : ['off', 'is quiet'],
  }
  const [event, sentence] = plain[name] ?? [state, `reports ${name} ${state}`]
  return [event, `${device.name} ${sentence}`]
}

const sensorKinds: Record<string, string> = { contact_broken: 'contact', motion_binary: 'motion', leak: 'leak' }

export function deviceActivity(id: number, device: Device, state: AttributeState, inserted_at: string): DeviceActivity {
  const [event, description] = eventOf(device, state)
  const kind = sensorKinds[state.name] ?? deviceTypes[device.type].kind
  return {
    id,
    inserted_at,
    device: kind,
    event,
    description,
    subject: device.name,
    caused_by: null,
    device_id: device.id,
  }
}

export function recordDeviceActivity(world: World, unit: Unit, device: Device, state: AttributeState) {
  unit.activity.unshift(deviceActivity(world.newId(), device, state, new Date().toISOString()))
}

const period = { start: optional(dateTime), end: optional(dateTime) }

/** Both bounds belong to the period. */
const within = (at: string, { start, end }: { start?: string; end?: string }) =>
  (!start || Date.parse(at) >= Date.parse(start)) && (!end || Date.parse(at) <= Date.parse(end))

const communityQuery = object({
  ...pagesOf(25),
  page: optional(intText({ min: 0 })),
  ...period,
  categories: optional(oneOf('broadcast-message', 'packages')),
})

function communityActivity(unit: Unit, categories: Checked<typeof communityQuery>['categories']) {
  if (categories === 'broadcast-message') {
    return unit.broadcasts.map(({ message_id, subject, sent_at, sent_by }) => ({
      at: sent_at,
      record: { id: message_id, message_id, subject, sent_at, sent_by: { display_name: sent_by.display_name } },
    }))
  }
  if (categories === 'packages') {
    return unit.packages.map(({ id, friendly_id, created_at, created_by, sub_type, condition }) => ({
      at: created_at,
      record: {
        id,
        friendly_id,
        created_at,
        created_by,
        sub_type,
        condition,
        comment: null,
        changeType: 'package-create',
      },
    }))
  }
  return unit.serviceRequests
    .flatMap((request) => {
      const { service_request_id, friendly_id, category, created_at, created_by, completed_at, completed_by } = request
      const entry = (change_type: string, changed_at: string, by: typeof created_by) => ({
        at: changed_at,
        record: {
          id: `${service_request_id}-${change_type}`,
          service_request_id,
          friendly_id,
          category: { display_names: category.display_names },
          change_type,
          changed_at,
          created_by: { display_name: by.display_name, ...(by.resident && { resident: true }) },
        },
      })
      const created = entry('service-request-create', created_at, created_by)
      return completed_at && completed_by
        ? [entry('service-request-complete', completed_at, completed_by), created]
        : [created]
    })
    .sort((one, other) => Date.parse(other.at) - Date.parse(one.at))
}

export const activityRoutes = [
  inUnit(
    'GET /v2/units/:unitId/activity',
    {
      query: object({
        ...pages,
        ...period,
        device_ids: optional(joined(intText())),
        category: optional(text()),
      }),
    },
    ({ unit, query }) => {
      const entries = unit.activity
        .filter(({ inserted_at }) => within(inserted_at, query))
        .filter(({ device_id }) => query.device_ids?.includes(device_id) ?? true)
      return paged(
        entries.map(({ device_id: _, ...entry }) => entry),
        query,
      )
    },
  ),

  inUnit('GET /v2/units/:unitId/service-requests/activity', { query: communityQuery }, ({ unit, query }) => {
    const entries = communityActivity(unit, query.categories).filter(({ at }) => within(at, query))
    return paged(
      entries.map(({ record }) => record),
      { ...query, page: Math.max(query.page ?? 1, 1) },
    )
  }),
]
