import { WifiHigh } from '@habitra/icons'
import { Banner, BannerActions, BannerIcon, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import type { StyleProp, ViewStyle } from 'react-native'
import {
  useSetCommunityWifiAcceptance,
  useStorageCommunityWifi,
  useUnitAcceptedCommunityWifi,
} from '../../hooks/communityWifi'
import {
  useCommunityWifiEnabled,
  useCommunityWifiEnrolled,
  useCommunityWifiEnrollmentEnabled,
  useCommunityWifiMarketingEnabled,
} from '../../hooks/persona'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

/** Offers the community's network to a unit without it, until the resident has answered. */
export function CommunityWifiBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { spacing } = useTheme()
  const { navigate } = useNavigation()
  const { mutate: dismiss } = useSetCommunityWifiAcceptance(false)
  const canEnroll = useCommunityWifiEnrollmentEnabled()
  if (!useIsOffered()) return null
  const actions = [
    {
      label: canEnroll ? localeStrings.setup_wifi : common.localeStrings.learn_more,
      onPress: () => navigate('MoreNavigator', { screen: 'CommunityWifiAcceptance', initial: false }),
    },
    { label: common.localeStrings.dismiss, onPress: dismiss },
  ]
  return (
    <Banner
      color="info"
      border={false}
      numberOfLines={4}
      leftDetail={<BannerIcon icon={WifiHigh} />}
      bottomDetail={<BannerActions actions={actions} />}
      style={[{ marginBottom: spacing.xs, zIndex: 1 }, style]}
    >
      {localeStrings.community_wifi_title}
    </Banner>
  )
}

function useIsOffered() {
  const { isFetched } = useStorageCommunityWifi()
  const hasAnswered = useUnitAcceptedCommunityWifi() !== undefined
  const isEnabled = useCommunityWifiEnabled()
  const isMarketed = useCommunityWifiMarketingEnabled()
  const isEnrolled = useCommunityWifiEnrolled()
  return isFetched && !hasAnswered && isEnabled && isMarketed && !isEnrolled
}
