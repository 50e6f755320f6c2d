export {
  HubOfflineBannerProvider,
  useHubOfflineBannerContext,
  type HubOfflineBannerContextValue,
} from './HubOfflineBannerProvider'
