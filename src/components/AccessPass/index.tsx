import { lazyView } from '@habitra/utils'
import { Suspense, type ComponentProps } from 'react'
import { AccessPassLoading } from './AccessPassLoading'

const LateAccessPass = lazyView(() => import('./AccessPass'), 'default')

/** Several screens share it, and a browser would load it before the first of them. */
export const AccessPass = (props: ComponentProps<typeof LateAccessPass>) => (
  <Suspense fallback={<AccessPassLoading isWidget={props.isWidget} />}>
    <LateAccessPass {...props} />
  </Suspense>
)
