import { Check } from '@habitra/icons'
import { Button, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import type { MoreRoutes, StackNavigation } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useSafeContent } from '../../../components/SafeSpace'
import { useCommunityWifiDetails } from '../../../hooks/communityWifi'
import { useCommunityWifiEnrolled, useCommunityWifiEnrollmentEnabled } from '../../../hooks/persona'
import { useMutationAbove } from '../../../hooks/useMutationAbove'
import { common } from '../../../utils/strings'
import { useUnitId } from '../../../utils/units'
import { CommunityWifiIllustration } from './CommunityWifiIllustration'
import { getEnrollKey, useEnrollMutation } from './queries'
import { localeStrings } from './strings'

/** What the community's network offers, and the way to sign up. */
export function CommunityWifiAcceptance() {
  const { colors, spacing } = useTheme()
  const { community_has_wifi, community_wifi_5 } = localeStrings
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ gap: spacing.lg, padding: spacing.md, paddingBottom: spacing.xxxl })}
    >
      <View style={{ alignItems: 'center' }}>
        <CommunityWifiIllustration />
      </View>
      <Typography aria-level={2} variation="semibold.title.three" style={{ textAlign: 'center' }}>
        {community_has_wifi}
      </Typography>
      <Price />
      <Benefits />
      <Typography style={{ textAlign: 'center' }}>{community_wifi_5}</Typography>
      <GetStarted />
    </ScrollView>
  )
}

function Price() {
  const { cost } = useCommunityWifiDetails()
  const { community_wifi_cost_1, community_wifi_cost_2, formatString } = localeStrings
  if (!cost || !Number(cost)) return null
  return (
    <Typography style={{ textAlign: 'center' }}>
      {`${community_wifi_cost_1}\n`}
      <Typography weight="bold" color="primary">
        {formatString(community_wifi_cost_2, cost)}
      </Typography>
    </Typography>
  )
}

function Benefits() {
  const { colors, spacing } = useTheme()
  const { downloadSpeed } = useCommunityWifiDetails()
  const texts = localeStrings
  const benefits = [
    texts.formatString(texts.community_wifi_speed, downloadSpeed ?? ''),
    texts.community_wifi_1,
    texts.community_wifi_2,
    texts.community_wifi_3,
    texts.community_wifi_4,
  ]
  return (
    <View style={{ gap: spacing.sm }}>
      <Typography aria-level={3} variation="semibold.title.five">
        {texts.community_wifi_title}
      </Typography>
      <View role="list" style={{ gap: spacing.sm }}>
        {benefits.map((benefit) => (
          <View key={benefit} role="listitem" style={{ flexDirection: 'row', gap: spacing.sm }}>
            <Check size={24} color={colors.primary} />
            <Typography style={{ flexShrink: 1 }}>{benefit}</Typography>
          </View>
        ))}
      </View>
    </View>
  )
}

function GetStarted() {
  const { navigate, isFocused } = useNavigation<StackNavigation<MoreRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const canEnroll = useCommunityWifiEnrollmentEnabled()
  const isEnrolled = useCommunityWifiEnrolled()
  const { mutateAsync } = useEnrollMutation()
  // Also of a page that the resident has left since: signing up twice could cost twice.
  const status = useMutationAbove(getEnrollKey(useUnitId()), () => {
    if (isFocused()) navigate('CommunityWifiSettings')
  })
  const isPending = status === 'pending'
  const enroll = () => mutateAsync().catch(() => undefined) // The mutation has told the resident.
  if (!canEnroll || ((isEnrolled || status === 'success') && !isPending)) return null
  return (
    <Button disabled={isPending} isLoading={isPending} onPress={() => unavailableOffline(enroll)}>
      {common.localeStrings.get_started}
    </Button>
  )
}
