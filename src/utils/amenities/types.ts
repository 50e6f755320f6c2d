/** Something that the community's residents share: a pool, a grill, a gym. */
export interface Amenity {
  id: string
  location_id: string
  created_date_time: string
  published: true
  name: string
  description: string
  /** The first is the main photo. */
  media_urls: {
    content_type?: string
    displayIndex?: number
    fullUrl?: string
    previewUrl?: string
    thumbnailUrl?: string
  }[]
  guest_capacity?: number | null
  place?: { id: string; name: string } | null
  enable_reservations: boolean
  days_in_advance?: number | null
  /** This and the next three in minutes. */
  min_duration: number
  max_duration: number
  interval: number
  end_buffer: number
  schedule_hours: AmenityScheduleHours[]
  timezone: string
}

export interface AmenityScheduleHours {
  /** 0 is Sunday. Each day stands in one group only. */
  days: number[]
  /** "HH:MM" or "HH:MM:SS", in the amenity's time zone. */
  start_time: string
  end_time: string
}

export interface AmenityReservation {
  id: string
  /** A change or a cancellation has to name the one that it is about. */
  rev: number | string
  amenity_id: string
  start_date_time: string
  end_date_time: string
  /** This and the time zone may be empty. */
  created_date_time: string
  timezone: string
  access_codes: {
    id: number
    code: string
    credential_type: 'code'
    activation_type: 'temporary'
    /** The code works from here to `end_date`. */
    start_date: string
    end_date: string
  }[]
}

/** What the resident has chosen but not sent. The times are in UTC. */
export type ReservationDraft = Pick<AmenityReservation, 'amenity_id' | 'start_date_time' | 'end_date_time'>

export interface AmenityAvailability {
  /** This and the next two in minutes; an available time stands for one `interval`. */
  min_duration: number
  max_duration: number
  interval: number
  timezone: string
  /** A block for each day ("yyyy-MM-dd"), in order. */
  time_blocks: { date: string; times: { date_time: string; available: boolean }[] }[]
}
