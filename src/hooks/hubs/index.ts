export {
  getHubQueryKey,
  HUB_ERRORS,
  useGetCommunityWifiInfo,
  useHubBoxSyncMutation,
  useHubQuery,
  useHubRebootMutation,
} from './queries'
