import { wait } from './wait'

const PAUSE = 2000

/** For what has no place to tell of a failure, such as a dialog whose code loads when it is needed. */
export const keepTrying = <Result>(task: () => Promise<Result>): Promise<Result> =>
  task().catch(() => wait(PAUSE).then(() => keepTrying(task)))
