import type { AuthState } from '../../app/store/atoms/authentication'

/** The app's other tabs in the same browser: what one of them stores, all have. A phone has none. */
export interface OtherTabs {
  tell: (state: AuthState) => void
  onNews: (listener: (state: AuthState) => void) => () => void
  /** Runs the task when no other tab runs one of its own, or after five seconds all the same. */
  inTurn: <Result>(task: () => Promise<Result>) => Promise<Result>
}
