import type { Splash } from './types'

/** How long the page takes to fade it out. */
const FADE = 160

/** In the browser it is a part of the page, seen before the first script has arrived. */
export const splash: Splash = {
  keep: () => undefined,
  hide: () => {
    const element = document.getElementById('splash')
    element?.classList.add('leaving')
    setTimeout(() => element?.remove(), FADE)
  },
}
