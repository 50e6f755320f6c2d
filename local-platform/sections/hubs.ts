/*
 * Shows a resident's hubs, reboots them and connects them to Wi-Fi. Scanning and connecting take
 * time, so their requests only start the work and return an id, under which the app asks for the
 * outcome later; world.wifiScans and world.wifiConnections hold it by that id as text. Changes to
 * a hub go through setOnline and setConnection, which write the record first and then push the
 * news.
 */
import { intText, object, optional, text } from '../check'
import { found, inUnit, signedIn } from '../router'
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

type WifiNetwork = { ssid: string; signal: number | string; secure: boolean }
/**
 * The networks are there only once running is false.
 */
export type WifiScan = { running: boolean; networks?: WifiNetwork[] }

/** Within reach of every hub. */
const wifiNetworks: { scanned: WifiNetwork; password: string }[] = [
  { scanned: { ssid: 'Juniper', signal: -48, secure: true }, password: 'sunflower' },
  { scanned: { ssid: 'Corner Cafe', signal: '-71 dBm', secure: false }, password: 'espresso' },
  { scanned: { ssid: '', signal: -80, secure: true }, password: 'hidden' },
  { scanned: { ssid: 'Apartment 311', signal: -92, secure: true }, password: 'lighthouse' },
]

const secondsUntilOff = 5
const secondsOff = 20

/**
 * The topic has a "v2" in it, unlike the one that devices.ts pushes to.
 */
export function setOnline(world: World, hub: Hub, online: boolean) {
  hub.online = online
  world.push(`resident_unit:v2:${hub.unit_id}`, 'hub_online_status', { online })
}

/**
 * Only the kind of connection is pushed; connection_info has to be read from the record.
 */
export function setConnection(world: World, hub: Hub, network: Pick<Hub, 'connection' | 'connection_info'>) {
  Object.assign(hub, network)
  world.push(`resident_unit:v2:${hub.unit_id}`, 'hub_network_changed', { connection: hub.connection })
}

/**
 * With minutes_in_future at 2, secondsFromNow is 120: the hub goes off after 125 seconds and is
 * back after 145.
 */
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
    // Does nothing but refuse a unit without a hub.
    hubIn(unit)
  }),

  signedIn('POST /v2/hubs/:hubId/wifi-scan', ({ world, resident, params }) => {
    // Called only to refuse a hub that isn't in one of the resident's units.
    unitOfHub(world, resident, params.hubId)
    const scan_id = world.newId()
    const scan: WifiScan = { running: true }
    world.wifiScans.set(String(scan_id), scan)
    // Fills in the same object that the map holds, so a later request sees the result without
    // another set. The passwords are left out of it.
    world.after(5, () => Object.assign(scan, { running: false, networks: wifiNetworks.map(({ scanned }) => scanned) }))
    return { scan_id }
  }),

  signedIn('GET /v2/hubs/:hubId/wifi-scan/:scanId', ({ world, resident, params }) => {
    unitOfHub(world, resident, params.hubId)
    return found(world.wifiScans.get(params.scanId), 'scan')
  }),

  signedIn(
    'POST /v2/hubs/:hubId/wifi-connect',
    { body: object({ ssid: text({ min: 1 }), password: text() }) },
    ({ world, resident, params, body }) => {
      const hub = hubIn(unitOfHub(world, resident, params.hubId))
      const connection_id = world.newId()
      world.wifiConnections.set(String(connection_id), { status: 'running' })
      world.after(4, () => {
        // Name and password must belong to the same entry.
        const isRight = wifiNetworks.some(
          ({ scanned, password }) => scanned.ssid === body.ssid && password === body.password,
        )
        if (isRight) {
          // Set before setConnection pushes, so whoever reads the record on that news finds the
          // hub online. A wrong password leaves the hub as it was.
          hub.online = true
          setConnection(world, hub, { connection: 'wifi', connection_info: body.ssid })
        }
        // Written last, so "successful" appears only when the hub has already changed.
        world.wifiConnections.set(String(connection_id), { status: isRight ? 'successful' : 'failed' })
      })
      return { connection_id }
    },
  ),

  signedIn('GET /v2/hubs/:hubId/wifi-connect/:connectionId', ({ world, resident, params }) => {
    unitOfHub(world, resident, params.hubId)
    return found(world.wifiConnections.get(params.connectionId), 'connection')
  }),
]
