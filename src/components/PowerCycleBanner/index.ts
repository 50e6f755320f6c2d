export { getLocksToPowerCycle, useUnitHealth, type UnitHealth } from './health'
export { PowerCycleBannerProvider, usePowerCycleBannerContext } from './PowerCycleBannerProvider'
