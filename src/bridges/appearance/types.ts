/** Tells the phone which of its own parts (keyboard, system dialogs) go with the app's colours. */
export interface Appearance {
  setMode: (mode: 'light' | 'dark') => void
  /** Phones: what an alert has to be opened with. */
  mode?: 'light' | 'dark'
}
