import { keepTrying } from '@habitra/utils'
import { lazy, Suspense, type ComponentProps } from 'react'

const load = () => keepTrying(() => import('./banners'))

const LateAwayModeDisabledBanner = lazy(async () => ({ default: (await load()).AwayModeDisabledBanner }))
const LateCommunityWifiBanner = lazy(async () => ({ default: (await load()).CommunityWifiBanner }))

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
