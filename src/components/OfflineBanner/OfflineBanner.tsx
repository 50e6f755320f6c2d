import { CheckCircleSolid, Hub, Offline } from '@habitra/icons'
import { Banner, BannerActions, BannerIcon } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { common } from '../../utils/strings'
import type { OfflineBannerState } from './state'
import { localeStrings } from './strings'

interface OfflineBannerProps {
  state: Exclude<OfflineBannerState, 'hidden'>
  /** Whether only the hub is out of reach. */
  isHubOnly: boolean
  onDismiss: () => void
}

/** Tells that the phone or the unit's hub has no connection, or has it back. */
export function OfflineBanner({ state, isHubOnly, onDismiss }: OfflineBannerProps) {
  const { navigate } = useNavigation()
  const strings = localeStrings
  const title = getTitle(state, isHubOnly)

  if (state === 'back_online')
    return (
      <Banner color="success" border={false} leftDetail={<BannerIcon icon={CheckCircleSolid} />}>
        {title}
      </Banner>
    )

  const icon = <BannerIcon icon={isHubOnly ? Hub : Offline} />
  if (state === 'offline_dismissed')
    return (
      <Banner border={false} leftDetail={icon}>
        {title}
      </Banner>
    )

  const support = { label: strings.support, onPress: () => navigate('SupportModal') }
  const dismiss = { label: common.localeStrings.dismiss, onPress: onDismiss }
  return (
    <Banner
      border={false}
      leftDetail={icon}
      title={title}
      bottomDetail={<BannerActions actions={isHubOnly ? [support, dismiss] : [dismiss]} />}
    >
      {isHubOnly ? strings.hub_offline_banner_text : strings.offline_banner_text}
    </Banner>
  )
}

export function getTitle(state: OfflineBannerProps['state'], isHubOnly: boolean) {
  if (state === 'back_online') return localeStrings.back_online_title
  return isHubOnly ? localeStrings.hub_offline_banner_title : localeStrings.offline_banner_title
}
