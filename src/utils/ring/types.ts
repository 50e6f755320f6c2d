export type RingDeviceType = 'doorbell' | 'peephole' | 'spotlight' | 'floodlight' | 'stickup' | 'unknown'

/** A camera or doorbell as the platform relays it. */
export interface RingRecord {
  id: number
  /** The maker's code for the model, which decides the type. */
  kind?: string
  description?: string
  /** Per cent. */
  battery_life?: number | string | null
  /** `connection`: "online", "offline", "motion" or "ringing"; anything else is unknown. */
  alerts?: { connection?: string }
}

export interface RingDevice extends RingRecord {
  /** Tells it from the unit's own devices in lists of both. */
  isRingDevice: true
  type: RingDeviceType
}

export interface RingDevicesReply {
  devices?: Partial<
    Record<'authorized_doorbells' | 'doorbells' | 'stickup_cams' | 'alarms' | 'chimes', RingRecord[] | null>
  >
}

/** Something that a camera saw or heard. */
export interface RingDeviceActivity {
  id: number | string
  created_at: string
  /** "ding", "motion" or "on_demand" */
  kind: string
  /** "ready": the clip can be played. */
  recording?: { status: string }
}

export interface IceServer {
  /** What older libraries call `urls`. */
  url?: string
  urls: string | string[]
  username?: string
  credential?: string
}
