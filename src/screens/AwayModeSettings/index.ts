export { AwayModeSettings } from './AwayModeSettings'
export { AwayModeSettingsNotConfigured } from './AwayModeSettingsNotConfigured'
