export { AwayModeDisabledBanner } from './AwayModeDisabledBanner'
export { CommunityWifiBanner } from './CommunityWifiBanner'
