import type { DeviceRecord } from '@habitra/device-kit'
import type { AutomationRecord } from '../../utils/automations'
import type { Hub } from '../../utils/hubs'
import type { UnitAccess } from '../../utils/unitAccess'
import type { CommunityWifiRecord, UnitListEntry } from '../../utils/units'
import { ThermostatType } from './enumerations'
import * as rules from './rules'

/** Each is absent until it has been read. */
interface PersonaSources {
  units?: readonly UnitListEntry[]
  unit?: UnitListEntry
  access?: UnitAccess
  devices?: readonly Pick<DeviceRecord, 'type'>[]
  hub?: Hub
  communityWifi?: CommunityWifiRecord
  automations?: readonly AutomationRecord[]
  /** Whether the home opens without the access record, which is read until it is there. */
  isAccessLate?: boolean
}

/** What the unit has and what its resident may do. */
export type Persona = ReturnType<typeof getPersona>

export function getPersona({
  units,
  unit,
  access,
  devices,
  hub,
  communityWifi,
  automations,
  isAccessLate = false,
}: PersonaSources) {
  const thermostatType = rules.getThermostat(devices)
  return {
    unitCount: rules.getUnitsCount(units),
    accessTypes: rules.getAccessTypes(access),
    accessRules: rules.getAccessRules(access),
    isAccessLate,
    unitLockType: rules.getLockType(devices),
    thermostatType,
    sensorTypes: rules.getSensors(devices),
    otherZWaveDeviceTypes: rules.getOtherDevices(devices),
    hasHub: rules.getHasHub(unit),
    hasRing: rules.getRingIntegration(unit),
    hubConnection: rules.getHubConnection(hub),
    hubIOTWifi: rules.getHubIOTWifi(unit),
    hubType: rules.getHubType(hub),
    hubStatus: rules.getHubStatus(hub),
    communityWifiInfo: rules.getUnitCommunityWifiInfo(unit, communityWifi),
    communityIntegrationInfo: rules.getCommunityIntegrationInfo(unit),
    hasIntercom: rules.getHasIntercom(unit),
    urgentRequest: rules.getUrgentRequest(unit),
    hasRentPay: rules.getHasRentPay(unit),
    hasThermostat: thermostatType === ThermostatType.HasThermostat,
    hasEnergyStar: rules.getHasEnergyStar(unit),
    hasAmenities: rules.getHasAmenities(unit),
    hasIntercomChat: rules.getHasIntercomChat(unit),
    hasInAppProvisioning: rules.getHasInAppProvisioning(unit),
    hasInAppTicketsEnabled: rules.getHasInAppTicketsEnabled(unit),
    hasSupportNudgesEnabled: rules.getHasSupportNudgesEnabled(unit),
    hasBranding: rules.getHasBranding(unit),
    hasCommunityPresets: rules.getHasCommunityPresets(automations),
  }
}
