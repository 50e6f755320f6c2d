import { wait } from './wait'

const PAUSE = 2000

/**
 * For what has no place to tell of a failure, such as a dialog whose code loads when it is needed. A first attempt may
 * already run.
 */
export const keepTrying = <Result>(task: () => Promise<Result>, first = task()): Promise<Result> =>
  first.catch(() => wait(PAUSE).then(() => keepTrying(task)))
