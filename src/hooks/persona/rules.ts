import type { ByDeviceType, DeviceRecord } from '@habitra/device-kit'
import type { AutomationRecord } from '../../utils/automations'
import type { Hub } from '../../utils/hubs'
import type { AccessLocations, UnitAccess } from '../../utils/unitAccess'
import type { CommunityWifiRecord, UnitListEntry } from '../../utils/units'
import {
  AccessRules,
  AccessTypes,
  CommunityIntegrationInfo,
  CommunityWifiInfo,
  HubConnection,
  HubStatus,
  HubType,
  SensorTypes,
  ThermostatType,
  UnitCount,
  UnitLockType,
  type ValueOf,
} from './enumerations'

type Devices = readonly Pick<DeviceRecord, 'type'>[]

/** The values whose condition holds. */
const valuesWhere = <Value>(...entries: [holds: boolean | undefined, value: Value][]) =>
  entries.flatMap(([holds, value]) => (holds ? [value] : []))

export function getUnitsCount(units?: readonly UnitListEntry[]) {
  if (!units) return undefined
  return units.length > 1 ? UnitCount.MultiUnit : UnitCount.SingleUnit
}

export function getAccessTypes(access?: UnitAccess): ValueOf<typeof AccessTypes>[] {
  if (!access) return []
  const { mobile, pin_codes, isUnreadable } = access.resident
  const types = getKeyTypes(access.resident)
  if (isUnreadable) {
    // Guests open the same doors; without any a PIN on the unit's lock is the usual way.
    const guestTypes = (access.guests ?? []).flatMap((guest) => getKeyTypes(guest.access))
    return guestTypes.length > 0 ? guestTypes : [AccessTypes.ZWaveUnitPIN]
  }
  if (pin_codes.length > 0) return types
  return [...types, mobile.length > 0 ? AccessTypes.MobileAccessOnly : AccessTypes.NoSmartLock]
}

interface Keys {
  mobile: { model: string; locations: AccessLocations }[]
  pin_codes: { locations: AccessLocations }[]
}

const getKeyTypes = ({ mobile, pin_codes }: Keys) => [
  ...mobile.flatMap(({ model, locations }) => credentialTypes[model]?.(locations) ?? []),
  ...pin_codes.flatMap(({ locations }) => locations.flatMap((location) => pinTypes[location] ?? [])),
]

type TypesByLocation = Partial<Record<string, ValueOf<typeof AccessTypes>>>
const pinTypes: TypesByLocation = { unit: AccessTypes.ZWaveUnitPIN, property: AccessTypes.PINCommunity }
const wavelynxTypes: TypesByLocation = {
  unit: AccessTypes.BLEWavelynxUnit,
  property: AccessTypes.BLEWavelynxCommunity,
}

const credentialTypes: Partial<Record<string, (locations: AccessLocations) => ValueOf<typeof AccessTypes>[]>> = {
  salto: (locations) =>
    valuesWhere<ValueOf<typeof AccessTypes>>(
      [locations.includes('unit'), AccessTypes.BLESaltoUnit],
      [locations.includes('property'), AccessTypes.BLESaltoCommunity],
    ),
  wavelynx: (locations) => locations.flatMap((location) => wavelynxTypes[location] ?? []),
}

/** Empty only until the record has been read: a unit whose record has no limits can't give out passes. */
export function getAccessRules(access?: UnitAccess): ValueOf<typeof AccessRules>[] {
  if (!access) return []
  const { config } = access
  const rules = valuesWhere<ValueOf<typeof AccessRules>>(
    [config && config.max_permanent_codes !== 0, AccessRules.CreatePermanentPass],
    [config && config.max_temporary_codes !== 0, AccessRules.CreateTemporaryPass],
    [config && config.max_recurring_codes !== 0, AccessRules.CreateRecurringPass],
    [config && config.max_building_codes !== 0, AccessRules.CreateBuildingPass],
  )
  return rules.length > 0 ? rules : [AccessRules.NoGuestPassCreation]
}

const hasType = (devices: Devices | undefined, type: string) => devices?.some((device) => device.type === type) ?? false

export const getLockType = (devices?: Devices) =>
  hasType(devices, 'entry_control') ? UnitLockType.HasLock : UnitLockType.NoSmartLock

export const getThermostat = (devices?: Devices) =>
  hasType(devices, 'thermostat') ? ThermostatType.HasThermostat : ThermostatType.NoSmartThermostat

const sensorTypes: Partial<Record<string, ValueOf<typeof SensorTypes>>> = {
  sensor_alarm: SensorTypes.SensorAlarm,
  sensor_notification: SensorTypes.SensorNotification,
  sensor_multilevel: SensorTypes.SensorMultilevel,
  sensor_flow: SensorTypes.SensorFlow,
}
export const getSensors = (devices: Devices = []) => devices.flatMap(({ type }) => sensorTypes[type] ?? [])

export const OtherZWaveDeviceTypes = {
  GarageDoor: 'GarageDoor',
  DimmerSwitch: 'DimmerSwitch',
  ShadeControl: 'ShadeControl',
  BinarySwitch: 'BinarySwitch',
  RepeaterSlave: 'RepeaterSlave',
  NetworkExtender: 'NetworkExtender',
} as const

/**
 * A home with any of these has devices. Null for those that count above, and for a siren, which doesn't: a home with nothing
 * else gets no Automations tab, and so no scenes.
 */
const otherTypes: ByDeviceType<ValueOf<typeof OtherZWaveDeviceTypes> | null> = {
  entry_control: null,
  thermostat: null,
  sensor_notification: null,
  sensor_flow: null,
  siren: null,
  garage_door_controller: OtherZWaveDeviceTypes.GarageDoor,
  switch_multilevel: OtherZWaveDeviceTypes.DimmerSwitch,
  shade_control: OtherZWaveDeviceTypes.ShadeControl,
  switch_binary: OtherZWaveDeviceTypes.BinarySwitch,
  repeater_slave: OtherZWaveDeviceTypes.RepeaterSlave,
  network_extender: OtherZWaveDeviceTypes.NetworkExtender,
}
export const getOtherDevices = (devices: Devices = []) => devices.flatMap(({ type }) => otherTypes[type] ?? [])

const hubConnections: Partial<Record<string, ValueOf<typeof HubConnection>>> = {
  ethernet: HubConnection.Ethernet,
  wifi: HubConnection.WifiHigh,
  mobile: HubConnection.Mobile,
}
export const getHubConnection = (hub?: Hub) => hubConnections[hub?.connection ?? ''] ?? HubConnection.None

const hubTypes: Partial<Record<string, ValueOf<typeof HubType>>> = {
  tavrolet: HubType.Tavrolet,
  tavro: HubType.Tavro,
  quellin: HubType.Quellin,
  kestrin: HubType.Kestrin,
  meldor: HubType.Meldor,
  virtual: HubType.Virtual,
}
export const getHubType = (hub?: Hub) => hubTypes[hub?.model ?? ''] ?? HubType.Unknown

export function getHubStatus(hub?: Hub) {
  if (!hub) return HubStatus.HubUndefined
  return hub.online ? HubStatus.HubOnline : HubStatus.HubOffline
}

export function getUnitCommunityWifiInfo(
  unit?: UnitListEntry,
  wifi?: CommunityWifiRecord,
): ValueOf<typeof CommunityWifiInfo>[] {
  if (!unit?.group.community_wifi_enabled) return [CommunityWifiInfo.NoCommunityWifi]
  const { community_wifi } = unit.group
  if (!community_wifi) return [CommunityWifiInfo.CommunityWifiEnabled]
  return valuesWhere<ValueOf<typeof CommunityWifiInfo>>(
    [true, CommunityWifiInfo.CommunityWifiEnabled],
    [community_wifi.compound_psk_enabled, CommunityWifiInfo.CompoundPSKEnabled],
    [community_wifi.marketing_enabled, CommunityWifiInfo.CommunityWifiMarketingEnabled],
    [wifi?.enrolled, CommunityWifiInfo.CommunityWifiEnrolled],
    [wifi?.enrollment_enabled, CommunityWifiInfo.CommunityWifiEnrollmentEnabled],
  )
}

export function getCommunityIntegrationInfo(unit?: UnitListEntry): ValueOf<typeof CommunityIntegrationInfo>[] {
  if (!unit) return []
  const integrations = valuesWhere<ValueOf<typeof CommunityIntegrationInfo>>(
    [unit.service_requests_enabled, CommunityIntegrationInfo.ServiceRequests],
    [unit.broadcast_messages_enabled, CommunityIntegrationInfo.BroadcastMessages],
    [unit.packages_enabled, CommunityIntegrationInfo.Packages],
    [unit.group.parking_enabled, CommunityIntegrationInfo.ParkingEnabled],
    [unit.group.integrations?.entrata_enabled, CommunityIntegrationInfo.EntrataEnabled],
    [unit.livly_enabled, CommunityIntegrationInfo.LivlyEnabled],
  )
  return integrations.length > 0 ? integrations : [CommunityIntegrationInfo.NoCommunityIntegrations]
}

export const getHasHub = (unit?: UnitListEntry) => unit?.has_hub ?? false
export const getRingIntegration = (unit?: UnitListEntry) => unit?.ring_enabled ?? false
export const getHubIOTWifi = (unit?: UnitListEntry) => unit?.group.iot_wifi_enabled ?? false
export const getHasIntercom = (unit?: UnitListEntry) => unit?.group.has_intercom ?? false
export const getUrgentRequest = (unit?: UnitListEntry) => unit?.urgent_request
export const getHasRentPay = (unit?: UnitListEntry) => Boolean(unit?.group.rent_pay_enabled && unit.group.rent_pay_url)
export const getHasEnergyStar = (unit?: UnitListEntry) => unit?.energystar_enabled ?? false
export const getHasAmenities = (unit?: UnitListEntry) => unit?.amenities_enabled ?? false
export const getHasIntercomChat = (unit?: UnitListEntry) => unit?.intercom_chat_enabled ?? false
export const getHasInAppProvisioning = (unit?: UnitListEntry) => unit?.in_app_provisioning_enabled ?? false
export const getHasInAppTicketsEnabled = (unit?: UnitListEntry) => unit?.resident_support_tickets_enabled ?? false
export const getHasSupportNudgesEnabled = (unit?: UnitListEntry) => unit?.resident_support_nudges_enabled ?? false
export const getHasBranding = (unit?: UnitListEntry) => Boolean(unit?.custom_branding_config)

/** Whether the community has made schedules for the unit. */
export const getHasCommunityPresets = (automations: readonly AutomationRecord[] = []) =>
  automations.some(({ is_system_generated }) => is_system_generated)
