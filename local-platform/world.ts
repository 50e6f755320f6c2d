import type { WebSocket } from 'ws'
import type { Fault, Received } from './faults'
import type { Conduct } from './sections/devices'
import type { LiveCall } from './sections/liveView'
import type { ResidentNotification } from './sections/notifications'
import type { WifiScan } from './sections/hubs'
import type { Session } from './sections/sessions'
import type { StatusPageSummary } from './sections/statusPage'
import type { StoredFile } from './sections/uploads'
import type { Unit } from './sections/units'
import type { Invitation, Resident } from './sections/users'
import { createResident, seedApartment, type SeedOptions } from './seed/apartment'

export type WorldOptions = SeedOptions & {
  /** 1 is a home's own pace, 10 ten times that; "instant" leaves out every delay. */
  speed?: number | 'instant'
}

/** Milliseconds; a timer that is set for longer goes off at once. */
const longestTimer = 2 ** 31 - 1

/** Everything that one local platform knows, from its seeding to the next fresh world. */
export class World {
  readonly speed: number | 'instant'
  readonly residents: Resident[]
  readonly units: Unit[]
  readonly invitations: Invitation[]
  readonly notifications: ResidentNotification[]
  /** What support has been asked; their texts are kept where everything received is kept. */
  readonly tickets: { id: number }[] = []

  readonly sessions: Session[] = []
  /** Failed sign-ins in a row, by e-mail. */
  readonly failedSignIns = new Map<string, number>()
  /** Residents who have given their password, by the token for the second factor. */
  readonly secondFactors = new Map<string, number>()
  /** Residents, by the token that opens one socket. */
  readonly socketTokens = new Map<string, number>()
  readonly connections = new Set<Connection>()
  refusesSockets = false
  /** Cameras that somebody is watching, by session, and visitors at the door who have been answered, by room. */
  readonly liveCalls = new Map<string, LiveCall>()
  /** Whoever answers the door finds nobody there. */
  visitorHasGone = false

  /** Devices that don't do as they are told, by id. */
  readonly conduct = new Map<number, Conduct>()
  /** Searches for networks and tries to join one, by their ids. */
  readonly wifiScans = new Map<string, WifiScan>()
  readonly wifiConnections = new Map<string, { status: 'running' | 'successful' | 'failed' }>()
  readonly files: Map<string, StoredFile>
  readonly faults: Fault[] = []
  readonly received: Received[] = []
  minimumVersion = '4.9.2'
  status: StatusPageSummary = { incidents: [], scheduled_maintenances: [] }

  private readonly timers = new Set<NodeJS.Timeout>()
  private readonly pauses = new Set<() => void>()
  private lastId = 9000
  hasEnded = false

  constructor({ speed = 1, ...options }: WorldOptions = {}) {
    this.speed = speed
    const { residents, units, invitations, notifications, files } = seedApartment(options)
    this.residents = residents
    this.units = units
    this.invitations = invitations
    this.notifications = notifications
    this.files = files
  }

  newId() {
    this.lastId += 1
    return this.lastId
  }

  unitsOf({ unit_ids }: Resident) {
    return this.units.filter(({ id }) => unit_ids.includes(id))
  }

  addResident(account: Pick<Resident, 'email' | 'password' | 'unit_ids'>) {
    this.residents.push(createResident({ id: this.newId(), first_name: 'New', last_name: 'Resident', ...account }))
  }

  after(seconds: number, action: () => void) {
    if (this.hasEnded) return
    const timer = setTimeout(
      () => {
        this.timers.delete(timer)
        action()
      },
      this.speed === 'instant' ? 0 : Math.min((seconds * 1000) / this.speed, longestTimer),
    )
    this.timers.add(timer)
  }

  /** Waits in real time, whatever the speed, but no longer than the world lasts. */
  async pause(milliseconds: number) {
    if (this.hasEnded) return
    await new Promise<void>((resolve) => {
      const end = () => {
        clearTimeout(timer)
        this.pauses.delete(end)
        resolve()
      }
      const timer = setTimeout(end, Math.min(milliseconds, longestTimer))
      this.pauses.add(end)
    })
  }

  /** To every connection that has joined the topic. */
  push(topic: string, event: string, payload: object) {
    for (const { socket, joined } of this.connections) {
      if (joined.has(topic)) socket.send(JSON.stringify([null, null, topic, event, payload]))
    }
  }

  dropSockets() {
    for (const { socket } of this.connections) socket.terminate()
  }

  /** Nothing happens in it any more. */
  end() {
    this.hasEnded = true
    this.timers.forEach(clearTimeout)
    this.timers.clear()
    this.pauses.forEach((end) => end())
    this.liveCalls.forEach(({ end }) => end())
    this.refusesSockets = true
    this.dropSockets()
  }
}

/** An open socket with the topics that it has joined, each with the `join_ref` of its last join. */
export type Connection = { socket: WebSocket; resident: Resident; joined: Map<string, string | null> }
