import { useContext } from 'react'
import {
  AccessRules,
  AccessTypes,
  CommunityIntegrationInfo,
  CommunityWifiInfo,
  HubConnection,
  HubStatus,
  ThermostatType,
  UnitLockType,
} from './enumerations'
import type { Persona } from './getPersona'
import { PersonaContext } from './PersonaContext'

/** Whether the unit's access record has been read: it alone gives rules. */
const isAccessRead = ({ accessRules }: Persona) => accessRules.length > 0

/** Whether the home can open: a resident doesn't wait for its access record for long. Also works outside the provider. */
export function useIsPersonaLoaded() {
  const persona = useContext(PersonaContext)
  return persona !== undefined && (isAccessRead(persona) || persona.isAccessLate)
}

/** A hook that answers one question about the current unit. */
function capability<Answer>(answer: (persona: Persona) => Answer) {
  return function useCapability() {
    return answer(provided(useContext(PersonaContext)))
  }
}

function provided(persona: Persona | undefined) {
  if (!persona) throw new Error('Used outside PersonaContextProvider')
  return persona
}

const hasAnyAccess = (persona: Persona) =>
  isAccessRead(persona) && !persona.accessTypes.includes(AccessTypes.NoSmartLock)

/** A capability that any of the given access types brings. */
const accessBy = (...types: Persona['accessTypes']) =>
  capability(({ accessTypes }) => accessTypes.some((type) => types.includes(type)))

const { BLESaltoUnit, BLESaltoCommunity, BLEWavelynxUnit, BLEWavelynxCommunity } = AccessTypes

export const useHasAnyAccess = capability(hasAnyAccess)
export const useHasPinAccess = capability(
  (persona) => hasAnyAccess(persona) && !persona.accessTypes.includes(AccessTypes.MobileAccessOnly),
)
export const useHasAnyBLEAccess = accessBy(BLESaltoUnit, BLESaltoCommunity, BLEWavelynxUnit, BLEWavelynxCommunity)
export const useHasAnyUnitAccess = accessBy(BLESaltoUnit, BLEWavelynxUnit, AccessTypes.ZWaveUnitPIN)
export const useHasAnyCommunityAccess = accessBy(BLESaltoCommunity, BLEWavelynxCommunity, AccessTypes.PINCommunity)
export const useHasZWaveAccess = accessBy(AccessTypes.ZWaveUnitPIN)
export const useIsSalto = accessBy(BLESaltoUnit, BLESaltoCommunity)
export const useIsWavelynx = accessBy(BLEWavelynxUnit, BLEWavelynxCommunity)
/** Not forbidden, which holds in a home without locks, too: `useHasAnyAccess` says whether there is an Access tab. */
export const useCanCreateGuestCode = capability(
  (persona) => isAccessRead(persona) && !persona.accessRules.includes(AccessRules.NoGuestPassCreation),
)

export const useHasAnyDevice = capability(
  ({ unitLockType, thermostatType, sensorTypes, otherZWaveDeviceTypes }) =>
    unitLockType !== UnitLockType.NoSmartLock ||
    thermostatType !== ThermostatType.NoSmartThermostat ||
    sensorTypes.length > 0 ||
    otherZWaveDeviceTypes.length > 0,
)
export const useHasThermostat = capability(({ hasThermostat }) => hasThermostat)

export const useUnitHasHub = capability(({ hasHub }) => hasHub)
export const useHubStatus = capability(({ hubStatus }) => hubStatus)
export const useHubIsOnline = capability(({ hubStatus }) => hubStatus === HubStatus.HubOnline)
export const useHubType = capability(({ hubType }) => hubType)
export const useHubMobileConnection = capability(({ hubConnection }) => hubConnection === HubConnection.Mobile)
export const useHubOnIOTWifi = capability(({ hubIOTWifi }) => hubIOTWifi)

const communityWifi = (info: Persona['communityWifiInfo'][number]) =>
  capability(({ communityWifiInfo }) => communityWifiInfo.includes(info))

export const useCommunityWifiEnabled = communityWifi(CommunityWifiInfo.CommunityWifiEnabled)
export const useCommunityWifiCompoundPSKEnabled = communityWifi(CommunityWifiInfo.CompoundPSKEnabled)
export const useCommunityWifiEnrolled = communityWifi(CommunityWifiInfo.CommunityWifiEnrolled)
export const useCommunityWifiEnrollmentEnabled = communityWifi(CommunityWifiInfo.CommunityWifiEnrollmentEnabled)
export const useCommunityWifiMarketingEnabled = communityWifi(CommunityWifiInfo.CommunityWifiMarketingEnabled)

const integration = (info: Persona['communityIntegrationInfo'][number]) =>
  capability(({ communityIntegrationInfo }) => communityIntegrationInfo.includes(info))

export const useUnitHasServiceRequests = integration(CommunityIntegrationInfo.ServiceRequests)
export const useUnitHasCommunityBroadcast = integration(CommunityIntegrationInfo.BroadcastMessages)
export const useUnitHasPackages = integration(CommunityIntegrationInfo.Packages)
export const useHasParkingEnabled = integration(CommunityIntegrationInfo.ParkingEnabled)
export const useHasEntrataEnabled = integration(CommunityIntegrationInfo.EntrataEnabled)
export const useHasLivlyIntegration = integration(CommunityIntegrationInfo.LivlyEnabled)

export const useHasRing = capability(({ hasRing }) => hasRing)
export const useHasIntercom = capability(({ hasIntercom }) => hasIntercom)
export const useHasIntercomSupportChat = capability(({ hasIntercomChat }) => hasIntercomChat)
export const useGetUrgentRequestAllowed = capability(({ urgentRequest }) => urgentRequest)
export const useHasRentPay = capability(({ hasRentPay }) => hasRentPay)
export const useHasEnergyStar = capability(({ hasEnergyStar }) => hasEnergyStar)
export const useHasAmenities = capability(({ hasAmenities }) => hasAmenities)
export const useHasInAppProvisioning = capability(({ hasInAppProvisioning }) => hasInAppProvisioning)
export const useHasInAppTicketsEnabled = capability(({ hasInAppTicketsEnabled }) => hasInAppTicketsEnabled)
export const useHasSupportNudgesEnabled = capability(({ hasSupportNudgesEnabled }) => hasSupportNudgesEnabled)
export const useHasCommunityPresets = capability(({ hasCommunityPresets }) => hasCommunityPresets)
