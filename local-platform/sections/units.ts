import type { DashboardWidget, SingleWidgetType } from '../../src/utils/userPreferences/types'
import { either, flag, list, object, oneOf, text, int, dateTime, type Checked } from '../check'
import { paged, pagesOf } from '../paging'
import { found, inUnit, signedIn } from '../router'
import type { AccessConfig, ResidentAccess } from './access'
import type { DeviceActivity } from './activity'
import type { Amenity, AmenityReservation } from './amenities'
import type { Automation } from './automations'
import type { Camera, CameraActivity } from './cameras'
import type { CommunityWifi } from './communityWifi'
import type { Device } from './devices'
import type { Hub } from './hubs'
import type { BroadcastMessageRecord } from './notifications'
import type { PackageComment, PackageRecord } from './packages'
import type { Scene } from './scenes'
import type { SecurityEvent, SecuritySystem } from './securitySystem'
import type { ServiceRequestCategory, ServiceRequestComment, ServiceRequestRecord } from './serviceRequests'
import type { WorkOrder } from './workOrders'

export type Property = {
  id: number
  marketing_name: string
  timezone: string
  organization: { id: number; uuid: string }
  resident_security: boolean
  store_url?: string
  flags: {
    has_intercom: boolean
    iot_wifi_enabled: boolean
    parking_enabled: boolean
    rent_pay_enabled: boolean
    rent_pay_url?: string
    integrations: { entrata_enabled: boolean }
  }
  amenities: Amenity[]
  serviceRequestCategories: ServiceRequestCategory[]
}

type UnitDetail = {
  ring_enabled: boolean
  temperature_scale?: 'fahrenheit' | 'celsius'
  image_url?: string
  street_address_1?: string
  city?: string
  state?: string
  zip?: string
}

/** What is switched on for a unit. Flags that follow from other records are worked out when the list is read. */
export type UnitFeatures = {
  amenities_enabled: boolean
  packages_enabled: boolean
  service_requests_enabled: boolean
  broadcast_messages_enabled: boolean
  energystar_enabled: boolean
  energystar_email_enabled: boolean
  livly_enabled: boolean
  in_app_provisioning_enabled: boolean
  intercom_chat_enabled: boolean
  resident_support_tickets_enabled: boolean
  resident_support_nudges_enabled: boolean
  urgent_request?: boolean
  urgent_request_custom_copy?: string
  custom_branding_config: null | {
    primary_color?: string
    secondary_color?: string
    image_url?: string
    tovrin_logo?: { light?: string; dark?: string }
  }
}

type UnitHealth = {
  devices?: { device_id: number | string; device_type: string; suggested_workflows: string[] }[]
}

/** A unit with everything in it. Lists stand in the order in which they are sent. */
export type Unit = {
  id: number
  marketing_name: string
  property: Property
  features: UnitFeatures
  detail: UnitDetail
  health: UnitHealth
  hub?: Hub
  /** Absent in a home to which the community offers no network. */
  communityWifi?: CommunityWifi
  devices: Device[]
  /** `recordingUrl` plays whatever the camera has recorded. */
  cameras: { camera: Camera; activity: CameraActivity[]; recordingUrl: string }[]
  scenes: Scene[]
  automations: Automation[]
  activity: DeviceActivity[]
  security?: SecuritySystem
  securityEvents: SecurityEvent[]
  accessConfig: AccessConfig
  broadcasts: BroadcastMessageRecord[]
  serviceRequests: ServiceRequestRecord[]
  serviceRequestComments: Map<string, ServiceRequestComment[]>
  workOrders: WorkOrder[]
  packages: PackageRecord[]
  packageComments: Map<number, PackageComment[]>
  reservations: AmenityReservation[]
  /** What each resident has of their own, by the resident's id. */
  access: Map<number, ResidentAccess>
  preferences: Map<number, unknown>
}

const listEntry = ({ id, marketing_name, property, features, detail, hub, communityWifi, security }: Unit) => {
  const { organization, flags } = property
  return {
    id,
    hub_id: hub?.id ?? null,
    marketing_name,
    group_id: property.id,
    group: {
      marketing_name: property.marketing_name,
      organization_id: organization.id,
      ...flags,
      community_wifi_enabled: communityWifi !== undefined,
      community_wifi: communityWifi,
    },
    organization: { uuid: organization.uuid },
    has_hub: hub !== undefined,
    ring_enabled: detail.ring_enabled,
    security_system_enabled: security?.enabled ?? false,
    ...features,
  }
}

const id = object({ id: int() })

/** The widgets that a dashboard has once, with their categories. */
const singleWidgets: Record<SingleWidgetType, DashboardWidget['category']> = {
  home_security: 'smart_home_devices',
  scenes_list: 'smart_home_devices',
  broadcast_messages: 'community',
  service_requests: 'community',
  rent_pay: 'community',
  packages: 'community',
  amenities: 'community',
  my_access: 'access',
  access_pass: 'access',
}

const singleWidgetTypes = Object.keys(singleWidgets) as SingleWidgetType[]

const singleWidget = (value: unknown, at: string) => {
  const sent = object({ category: text(), type: oneOf(...singleWidgetTypes) })(value, at)
  return { ...sent, category: oneOf(singleWidgets[sent.type])(sent.category, `${at}.category`) }
}

const widget = either(
  object({ category: oneOf('smart_home_devices'), type: oneOf('device', 'ring_device'), data: id }),
  singleWidget,
)

const userPreferences = object({
  version: oneOf(3),
  last_updated: dateTime,
  dashboard: object({
    primaryWidgets: list(
      text({ matching: /^[a-z_]+ - [a-z_]+( - \d+)?$/, as: 'like "smart_home_devices - device - 42"' }),
    ),
    scenes: list(object({ category: oneOf('smart_home_devices'), type: oneOf('scene'), data: id })),
    widgets: list(widget),
  }),
})
export type UserPreferences = Checked<typeof userPreferences>

export const unitRoutes = [
  signedIn('GET /v3/units', { query: object(pagesOf(100)) }, ({ world, resident, query }) =>
    paged(world.unitsOf(resident).map(listEntry), query),
  ),

  inUnit('GET /v1/units/:unitId', ({ unit: { id, marketing_name, property, detail } }) => ({
    data: { id, group_id: property.id, marketing_name, ...detail },
  })),

  inUnit('PATCH /v2/units/:unitId', { body: object({ energystar_email_enabled: flag }) }, ({ unit, body }) => {
    Object.assign(unit.features, body)
  }),

  signedIn('GET /v1/groups/:groupId', ({ world, resident, params }) => {
    const unit = world.unitsOf(resident).find(({ property }) => String(property.id) === params.groupId)
    const { marketing_name, resident_security, store_url } = found(unit, 'group').property
    return { data: { marketing_name, resident_security, store_url } }
  }),

  inUnit('GET /v2/units/:unitId/health', ({ unit }) => unit.health),

  inUnit('GET /v2/units/:unitId/resident-preferences', ({ unit, resident }) => ({
    preferences: unit.preferences.get(resident.id) ?? null,
  })),

  inUnit(
    'PATCH /v2/units/:unitId/resident-preferences',
    { body: object({ preferences: userPreferences }) },
    ({ unit, resident, body }) => {
      unit.preferences.set(resident.id, body.preferences)
      return body
    },
  ),
]
