/** The chosen unit and its hub. Both are absent while no unit is chosen, `hubId` also for a unit without a hub. */
export interface UnitInfo {
  unitId?: number
  hubId?: number
}

export interface CommunityWifiRecord {
  ssid: string
  /** The resident's part of the password, which `platform_psk` follows. */
  resident_psk: string
  platform_psk?: string
  enrolled: boolean
  enrollment_enabled: boolean
  marketing_enabled: boolean
  compound_psk_enabled: boolean
  wifi_monthly_cost?: string | number
  /** Mbit/s */
  download_speed?: string | number
  /** Absent: the app's own rules hold. Empty: there are none. */
  password_requirements?: {
    requirement: 'min_length' | 'upper_case_chars' | 'number_chars' | 'special_chars' | 'beginning_space'
    value: number
    message: string
  }[]
}

/** The property that a unit belongs to. */
interface UnitGroup {
  marketing_name: string
  organization_id?: number
  has_intercom: boolean
  iot_wifi_enabled: boolean
  parking_enabled: boolean
  rent_pay_enabled: boolean
  rent_pay_url?: string
  community_wifi_enabled: boolean
  community_wifi?: CommunityWifiRecord
  integrations: { entrata_enabled: boolean }
}

interface UnitBranding {
  primary_color?: string
  secondary_color?: string
  image_url?: string
  tovrin_logo?: { light?: string; dark?: string }
}

export interface UnitListEntry {
  id: number
  hub_id: number | null
  marketing_name: string
  group_id: number
  group: UnitGroup
  organization: { uuid: string }
  has_hub: boolean
  ring_enabled: boolean
  amenities_enabled: boolean
  packages_enabled: boolean
  service_requests_enabled: boolean
  broadcast_messages_enabled: boolean
  security_system_enabled: boolean
  energystar_enabled: boolean
  energystar_email_enabled: boolean
  livly_enabled: boolean
  /** Whether wallet passes are offered. */
  in_app_provisioning_enabled: boolean
  /** Whether the support chat is offered. */
  intercom_chat_enabled: boolean
  resident_support_tickets_enabled: boolean
  resident_support_nudges_enabled: boolean
  urgent_request?: boolean
  urgent_request_custom_copy?: string
  /** Present for a unit with its own looks. */
  custom_branding_config?: UnitBranding | null
}

export interface UnitDetail {
  data: {
    id: number
    group_id: number
    marketing_name: string
    ring_enabled: boolean
    /** Absent: Fahrenheit. */
    temperature_scale?: 'fahrenheit' | 'celsius'
    image_url?: string
    street_address_1?: string
    city?: string
    state?: string
    zip?: string
  }
}

export interface ApiActivityRecord {
  id: number
  inserted_at: string
  device: string
  event: string
  description: string
  subject: string
  caused_by: unknown
}

export interface DeviceActivityEntry {
  time: string
  device: string
  type: string
  description: string
  subject: string
  caused_by: unknown
  id: number
}

export interface AppVersions {
  /** Older versions of the app have to be updated. */
  minimum_required_version?: string
}
