export {
  useCommunityWifiDetails,
  useDeleteCommunityWifiStorage,
  useSetCommunityWifiAcceptance,
  useStorageCommunityWifi,
  useUnitAcceptedCommunityWifi,
} from './acceptance'
