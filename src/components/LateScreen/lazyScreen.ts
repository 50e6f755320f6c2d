import { lazy, type ComponentType } from 'react'
import { createLateScreen } from './createLateScreen'

type Load<Name extends string> = () => Promise<Record<Name, ComponentType>>

/**
 * A screen whose code loads when it is first opened: `lazyScreen(() => import('../screens/Login'), 'Login')`. In a browser
 * that can fail: then the screen says so, and tries again.
 */
export function lazyScreen<Name extends string>(load: Load<Name>, name: Name) {
  const loadScreen = async () => (await load())[name]
  return lazy(async () => ({ default: await loadScreen().catch(() => createLateScreen(loadScreen)) }))
}

/** The same, for a screen that can be loaded ahead: once that is done, it shows at once, without its fallback. */
export function preloadableScreen<Name extends string>(load: Load<Name>, name: Name) {
  let loaded: { default: ComponentType } | undefined
  const preload = async () => (loaded ??= { default: (await load())[name] })
  // React shows a screen without its fallback only if `then` hands it over at once, which a real promise never does.
  const atOnce = (screen: { default: ComponentType }) =>
    ({ then: (take: (value: typeof screen) => void) => take(screen) }) as unknown as Promise<typeof screen>
  const loadScreen = async () => (await preload()).default
  const late = () => ({ default: createLateScreen(loadScreen) })
  return { Screen: lazy(() => (loaded ? atOnce(loaded) : preload().catch(late))), preload }
}
