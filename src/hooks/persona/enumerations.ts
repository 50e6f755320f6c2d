/** How the resident opens doors. */
export const AccessTypes = {
  ZWaveUnitPIN: 'ZWavePIN',
  BLESaltoUnit: 'BLESaltoUnit',
  BLESaltoCommunity: 'BLESaltoCommunity',
  BLEWavelynxUnit: 'BLEWavelynxUnit',
  BLEWavelynxCommunity: 'BLEWavelynxCommunity',
  PINCommunity: 'PINCommunity',
  MobileAccessOnly: 'MobileAccessOnly',
  NoSmartLock: 'NoSmartLock',
} as const

/** Which passes the resident may give to others. */
export const AccessRules = {
  CreatePermanentPass: 'CreatePermanentPass',
  CreateTemporaryPass: 'CreateTemporaryPass',
  CreateRecurringPass: 'CreateRecurringPass',
  CreateBuildingPass: 'CreateBuildingPass',
  NoGuestPassCreation: 'NoGuestPassCreation',
} as const

export const UnitLockType = { HasLock: 'HasLock', NoSmartLock: 'NoSmartLock' } as const

export const ThermostatType = { HasThermostat: 'HasThermostat', NoSmartThermostat: 'NoSmartThermostat' } as const

export const SensorTypes = {
  SensorAlarm: 'SensorAlarm',
  SensorNotification: 'SensorNotification',
  SensorMultilevel: 'SensorMultilevel',
  SensorFlow: 'SensorFlow',
} as const

export const HubConnection = { Ethernet: 'Ethernet', WifiHigh: 'Wifi', Mobile: 'Mobile', None: 'None' } as const

export const HubType = {
  Tavrolet: 'Tavrolet',
  Tavro: 'Tavro',
  Quellin: 'Habitra_v2',
  Kestrin: 'Habitra_v3',
  Meldor: 'Meldor',
  Virtual: 'Virtual',
  Unknown: 'Unknown',
} as const

/** Undefined: the hub's record isn't there, or the unit has no hub. */
export const HubStatus = {
  HubOnline: 'HubOnline',
  HubOffline: 'HubOffline',
  HubUndefined: 'HubUndefined',
} as const

export const CommunityWifiInfo = {
  CommunityWifiEnabled: 'CommunityWifiEnabled',
  CompoundPSKEnabled: 'CompoundPSKEnabled',
  CommunityWifiEnrollmentEnabled: 'CommunityWifiEnrollmentEnabled',
  CommunityWifiMarketingEnabled: 'CommunityWifiMarketingEnabled',
  CommunityWifiEnrolled: 'CommunityWifiEnrolled',
  NoCommunityWifi: 'NoCommunityWifi',
} as const

export const CommunityIntegrationInfo = {
  ServiceRequests: 'ServiceRequests',
  BroadcastMessages: 'BroadcastMessages',
  Packages: 'Packages',
  ParkingEnabled: 'ParkingEnabled',
  EntrataEnabled: 'EntrataEnabled',
  LivlyEnabled: 'LivlyEnabled',
  NoCommunityIntegrations: 'NoCommunityIntegrations',
} as const

export const UnitCount = { SingleUnit: 'SingleUnit', MultiUnit: 'MultiUnit' } as const

/** One of the values of an enumeration above. */
export type ValueOf<Enumeration> = Enumeration[keyof Enumeration]
