import type { Splash } from './types'

/** In the browser it is a part of the page, seen before the first script has arrived. */
export const splash: Splash = { hide: () => document.getElementById('splash')?.remove() }
