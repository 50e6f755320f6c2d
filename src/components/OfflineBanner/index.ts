export { OfflineBannerProvider, useOfflineBannerContext, type OfflineBannerContextValue } from './OfflineBannerContext'
export { ScreenWithOfflineBanner } from './ScreenWithOfflineBanner'
export type { OfflineBannerState } from './state'
export { localeStrings } from './strings'
