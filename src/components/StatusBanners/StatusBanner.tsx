import { ExclamationCircleSolid, InformationSolid } from '@habitra/icons'
import { Banner, BannerActions, BannerIcon, useTheme } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import { useLinking } from '../../utils/support'
import { useGetDismissedBannerIds, useSetDismissedBanner } from './queries'
import type { Incident } from './summary'

interface StatusBannerProps {
  item: Incident
  color: 'info' | 'warning'
  children: string
}

/** Tells of one item of the status page until it is over or the resident has dismissed it. */
export function StatusBanner({ item, color, children }: StatusBannerProps) {
  const { spacing } = useTheme()
  const { openURL } = useLinking()
  const { data: dismissed, isFetched } = useGetDismissedBannerIds()
  const { mutate: setDismissed } = useSetDismissedBanner()
  if (!isFetched || dismissed?.includes(item.id)) return null

  const actions = [
    { label: common.localeStrings.learn_more, onPress: () => openURL(item.shortlink) },
    { label: common.localeStrings.dismiss, onPress: () => setDismissed((stored) => [...stored, item.id]) },
  ]
  return (
    <Banner
      color={color}
      border={false}
      numberOfLines={10}
      leftDetail={<BannerIcon icon={color === 'info' ? InformationSolid : ExclamationCircleSolid} />}
      bottomDetail={<BannerActions actions={actions} />}
      style={{ marginBottom: spacing.xs }}
    >
      {children}
    </Banner>
  )
}
