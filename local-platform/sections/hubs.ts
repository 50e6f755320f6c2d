import { intText, object, optional, text } from '../check'
import { found, inUnit, notBuilt, signedIn } from '../router'
import type { World } from '../world'
import type { Unit } from './units'
import type { Resident } from './users'

export type Hub = {
  id: number
  unit_id: number
  online: boolean
  model: 'tavro' | 'tavrolet' | 'quellin' | 'kestrin' | 'wrenlet' | 'lorikin' | 'meldor' | 'virtual'
  connection: 'wifi' | 'ethernet' | 'mobile' | string
  connection_info?: string
}

const secondsUntilOff = 5
const secondsOff = 20

export function setOnline(world: World, hub: Hub, online: boolean) {
  hub.online = online
  world.push(`resident_unit:v2:${hub.unit_id}`, 'hub_online_status', { online })
}

export function setConnection(world: World, hub: Hub, network: Pick<Hub, 'connection' | 'connection_info'>) {
  Object.assign(hub, network)
  world.push(`resident_unit:v2:${hub.unit_id}`, 'hub_network_changed', { connection: hub.connection })
}

function reboot(world: World, hub: Hub, secondsFromNow: number) {
  world.after(secondsFromNow + secondsUntilOff, () => {
    setOnline(world, hub, false)
    world.after(secondsOff, () => setOnline(world, hub, true))
  })
}

const hubIn = (unit: Unit) => found(unit.hub, 'hub')

/** The resident's unit that has this hub. */
export const unitOfHub = (world: World, resident: Resident, hubId: string) =>
  found(
    world.unitsOf(resident).find(({ hub }) => String(hub?.id) === hubId),
    'hub',
  )

export const hubRoutes = [
  signedIn('GET /v2/hubs/:hubId', ({ world, resident, params }) => unitOfHub(world, resident, params.hubId).hub),

  signedIn('GET /v2/hubs', ({ world, resident }) => world.unitsOf(resident).flatMap(({ hub }) => hub ?? [])),

  inUnit(
    'POST /v2/units/:unitId/reboot',
    { query: object({ minutes_in_future: optional(intText({ min: 0 })) }) },
    ({ world, unit, query: { minutes_in_future = 0 } }) => reboot(world, hubIn(unit), minutes_in_future * 60),
  ),

  inUnit('POST /v2/units/:unitId/box-sync', ({ unit }) => {
    hubIn(unit)
  }),

  signedIn('POST /v2/hubs/:hubId/wifi-scan', notBuilt('Wi-Fi scan')),
  signedIn('GET /v2/hubs/:hubId/wifi-scan/:scanId', notBuilt('Wi-Fi scan')),
  signedIn(
    'POST /v2/hubs/:hubId/wifi-connect',
    { body: object({ ssid: text({ min: 1 }), password: text() }) },
    notBuilt('Wi-Fi connection'),
  ),
  signedIn('GET /v2/hubs/:hubId/wifi-connect/:connectionId', notBuilt('Wi-Fi connection')),
]
