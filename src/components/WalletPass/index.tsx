import { keepTrying } from '@habitra/utils'
import { lazy, Suspense, type ComponentProps } from 'react'

const load = () => keepTrying(() => import('./buttons'))

const LateAddPassButton = lazy(async () => ({ default: (await load()).AddPassButton }))
const LateViewPassButton = lazy(async () => ({ default: (await load()).ViewPassButton }))

/** Only iPhones need them. */
export const AddPassButton = (props: ComponentProps<typeof LateAddPassButton>) => (
  <Suspense>
    <LateAddPassButton {...props} />
  </Suspense>
)

export const ViewPassButton = () => (
  <Suspense>
    <LateViewPassButton />
  </Suspense>
)
