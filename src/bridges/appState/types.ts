/** "inactive": still seen, but something lies above the app (an iPhone's system sheet, the app switcher). */
export type AppStatus = 'active' | 'inactive' | 'background'

export interface AppState {
  onChange: (listener: (status: AppStatus) => void) => () => void
}
