/** Tells the phone which of its own parts (status bar, keyboard, system dialogs) go with the app's colours. */
export interface Appearance {
  setMode: (mode: 'light' | 'dark') => void
}
