import { lazy, type ComponentType } from 'react'
import { isPromise } from './isPromise'
import { keepTrying } from './keepTrying'

type Views<Name extends string, Props> = Record<Name, ComponentType<Props>>

/** The toolkit's `import()` brings along what is there already: on phones always, in a browser once it has loaded. */
type Import<Module> = Promise<Module> & { _result?: Module | Promise<Module> }

/**
 * A view whose code loads apart: `lazyView(() => import('./Confetti'), 'Confetti')`. Where the code is there already, the
 * view shows in the first drawing. React's own `lazy` would show the fallback, and keep it for a third of a second.
 */
export function lazyView<Name extends string, Props>(
  load: () => Promise<Views<Name, Props>>,
  name: Name,
  /** What shows when the code doesn't load. Without it the view goes on trying. */
  getSubstitute?: () => ComponentType<Props>,
) {
  const pick = (views: Views<Name, Props>) => ({ default: views[name] })
  return lazy(() => {
    const loading: Import<Views<Name, Props>> = load()
    const { _result: there } = loading
    if (there && !isPromise(there)) return atOnce(pick(there))
    return getSubstitute
      ? loading.then(pick).catch(() => ({ default: getSubstitute() }))
      : keepTrying(load, loading).then(pick)
  })
}

/** React takes a view at once only if `then` hands it over at once, which a real promise never does. */
const atOnce = <Value>(value: Value) => ({ then: (take: (value: Value) => void) => take(value) }) as Promise<Value>
