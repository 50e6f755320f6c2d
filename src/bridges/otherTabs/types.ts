import type { AuthState } from '../../app/store/atoms/authentication'

/** The app's other tabs in the same browser, which share what is stored. A phone has none. */
export interface OtherTabs {
  tell: (state: AuthState) => void
  onNews: (listener: (state: AuthState) => void) => () => void
  /** Runs the task once no other tab is running one, or after little more than a minute at the latest. */
  inTurn: <Result>(task: () => Promise<Result>) => Promise<Result>
}
