/** Makes the app's fonts known under the names that the themes use; before that, texts fall back to the system's. */
export type LoadFonts = () => Promise<void>
