export type ThemeMode = 'light' | 'dark'

/** The choice for the light mode, then the one for the dark mode. */
export type ByMode<Value> = readonly [light: Value, dark: Value]

export const pickByMode = <Value>([light, dark]: ByMode<Value>, mode: ThemeMode) => (mode === 'light' ? light : dark)
