export { SetpointAlertCoolBanner, SetpointAlertHeatBanner } from './banners'
export { getSetpointAssistiveText, getSetpointLimits, type CommunitySetpointLimits } from './limits'
export { useGuardrailsDismissal } from './useGuardrailsDismissal'
