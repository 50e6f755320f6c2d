import { matches, type Fault } from './faults'
import { found, withId } from './router'
import { changeStates, deviceOf, stateOf, type AttributeState, type Conduct, type Device } from './sections/devices'
import { setConnection, setOnline, type Hub } from './sections/hubs'
import { addNotification, type NewNotification } from './sections/notifications'
import { createStaffControls } from './sections/serviceRequests'
import type { StatusPageSummary } from './sections/statusPage'
import type { Unit } from './sections/units'
import { residents } from './seed/accounts'
import { World, type WorldOptions } from './world'

type UnitChanges = {
  id: number
  features?: Partial<Unit['features']>
  detail?: Partial<Unit['detail']>
  health?: Unit['health']
  /** What is switched on for the whole community. */
  community?: Partial<Unit['property']['flags']>
}

/** What a test can do to a platform, in process or by `POST /test/{name}` with the argument as JSON. */
export function createControls(platform: { world: World }) {
  const unitWith = (deviceId: number) =>
    found(
      platform.world.units.find(({ devices }) => devices.some(({ id }) => id === deviceId)),
      `device ${deviceId}`,
    )

  return {
    /** Everything as at the start: no sessions, sockets, faults or received calls. */
    freshWorld(options: WorldOptions = {}) {
      const { world } = platform
      world.end()
      platform.world = new World({ speed: world.speed, ...options })
    },

    addFault(fault: Fault) {
      platform.world.faults.push({ ...fault })
    },
    clearFaults() {
      platform.world.faults.length = 0
    },

    /** The calls so far, oldest first; `on` picks some as a fault does. */
    received({ on = '*' }: { on?: string } = {}) {
      return platform.world.received.filter(({ method, path }) => matches(on, method, path))
    },

    dropSockets() {
      platform.world.dropSockets()
    },
    refuseSockets({ refuse }: { refuse: boolean }) {
      platform.world.refusesSockets = refuse
    },

    /** Access tokens end here; with `refresh`, refresh tokens do too and everybody is signed out. */
    expireTokens({ refresh = false }: { refresh?: boolean } = {}) {
      for (const session of platform.world.sessions) {
        for (const token of session.access) token.expires = 0
        if (refresh) session.refresh_token = null
      }
    },

    /** Older apps show "Update Required". */
    setMinimumVersion({ version }: { version: string }) {
      platform.world.minimumVersion = version
    },
    setStatus({ incidents = [], scheduled_maintenances = [] }: Partial<StatusPageSummary>) {
      platform.world.status = { incidents, scheduled_maintenances }
    },

    /** What is switched on for a unit, its particulars, and the devices that need care. */
    setUnit({ id, features, detail, health, community }: UnitChanges) {
      const unit = withId(platform.world.units, id, `unit ${id}`)
      Object.assign(unit.features, features)
      Object.assign(unit.detail, detail)
      Object.assign(unit.property.flags, community)
      if (health) unit.health = health
    },

    /** A hand at the device: its record changes and everybody hears of it. */
    changeAtDevice({ id, attributes }: { id: number; attributes: AttributeState[] }) {
      const unit = unitWith(id)
      const device = deviceOf(unit, id)
      for (const { name } of attributes) found(stateOf(device, name), `attribute ${name} of device ${id}`)
      changeStates(platform.world, unit, device, attributes)
    },
    /** Members of the device's record, and how it takes commands from now on. */
    setDevice({ id, conduct, ...members }: { id: number; conduct?: Conduct } & Partial<Device>) {
      const device = Object.assign(deviceOf(unitWith(id), id), members)
      if (conduct === 'jams' && device.type !== 'entry_control') throw new Error('Only a lock can jam')
      if (conduct) platform.world.conduct.set(id, conduct)
    },

    setHub({
      unit_id,
      online,
      model,
      connection,
      connection_info,
    }: { unit_id: number } & Partial<Pick<Hub, 'online' | 'model' | 'connection' | 'connection_info'>>) {
      const { world } = platform
      const hub = found(world.units.find(({ id }) => id === unit_id)?.hub, `hub in unit ${unit_id}`)
      if (model) hub.model = model
      if (connection !== undefined || connection_info !== undefined) {
        setConnection(world, hub, { connection: connection ?? hub.connection, connection_info })
      }
      if (online !== undefined) setOnline(world, hub, online)
    },

    /** Without a resident it is Ana's. */
    addNotification(notification: Partial<NewNotification> & Pick<NewNotification, 'unit_id' | 'event_type'>) {
      return addNotification(platform.world, { resident_id: residents.ana.id, ...notification })
    },

    ...createStaffControls(platform),
  }
}

export type Controls = ReturnType<typeof createControls>
