export {
  getHubQueryKey,
  useGetCommunityWifiInfo,
  useHubBoxSyncMutation,
  useHubQuery,
  useHubRebootMutation,
} from './queries'
