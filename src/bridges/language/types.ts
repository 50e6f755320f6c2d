/** The app's own language on this phone, which can differ from the phone's. */
export interface Language {
  /** Language and region of this run of the app, such as "en-US". */
  readonly tag: string
  /** Takes effect when the app starts next. */
  set: (language: 'en' | 'es') => void
}
