import { keepTrying } from '@habitra/utils'
import { lazy, Suspense } from 'react'
import type { SwipeableRowProps } from './SwipeableRow'

/** What reads gestures would be a sixth of the first script. */
const LoadedRow = lazy(() => keepTrying(() => import('./SwipeableRow')))

/** A row that uncovers what is beside it when it is dragged. It shows at once, and can be dragged a moment later. */
export const SwipeableRow = (props: SwipeableRowProps) => (
  <Suspense fallback={props.children}>
    <LoadedRow {...props} />
  </Suspense>
)
