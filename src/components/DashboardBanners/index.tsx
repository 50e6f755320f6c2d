import { lazyView } from '@habitra/utils'
import { Suspense, type ComponentProps } from 'react'

const LateAwayModeDisabledBanner = lazyView(() => import('./banners'), 'AwayModeDisabledBanner')
const LateCommunityWifiBanner = lazyView(() => import('./banners'), 'CommunityWifiBanner')

/** Both come late: whether there is anything to say is known late, too. */
export const AwayModeDisabledBanner = () => (
  <Suspense>
    <LateAwayModeDisabledBanner />
  </Suspense>
)

export const CommunityWifiBanner = (props: ComponentProps<typeof LateCommunityWifiBanner>) => (
  <Suspense>
    <LateCommunityWifiBanner {...props} />
  </Suspense>
)

export { HomeUnreachableBanner } from './HomeUnreachableBanner'
