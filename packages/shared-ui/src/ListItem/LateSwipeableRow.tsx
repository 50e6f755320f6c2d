import { lazyView } from '@habitra/utils'

/**
 * A row that uncovers what is beside it when it is dragged. Its code comes late, for what reads gestures would be a sixth
 * of the first script: put a `Suspense` around it.
 */
export const SwipeableRow = lazyView(() => import('./SwipeableRow'), 'default')
