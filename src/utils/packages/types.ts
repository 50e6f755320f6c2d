/** A parcel that the community's staff has taken in. */
export interface PackageRecord {
  id: number
  /** What staff and residents call it. */
  friendly_id: string
  sub_type: string
  carrier: string | null
  condition: string | null
  description: string | null
  tracking_number: string | null
  /** "released" once it has been handed out. */
  status: string
  created_at: string
  /** Null while it waits to be picked up. */
  completed_at: string | null
  created_by: { display_name: string }
  /** The resident for whom it has come. */
  received_by: string | null
  photos: { thumbnail: { url: string }; full: { url: string } }[]
}

export interface PackageComment {
  id: number
  text: string
  created_at: string
  created_by: { display_name: string }
}
