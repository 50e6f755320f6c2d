export { AdditionalSettings } from './AdditionalSettings'
export { HVACMonthlyUsage } from './HVACMonthlyUsage'
export { MoreStack } from './MoreStack'
