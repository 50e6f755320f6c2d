import { useEffect, useEffectEvent, type RefObject } from 'react'
import { Platform } from 'react-native'

/** Keeps the handler on an event of what `findTarget` gives at the time; phones have no such events. */
export function useBrowserListener<Name extends keyof HTMLElementEventMap>(
  findTarget: () => EventTarget | null,
  name: Name,
  handler: (event: HTMLElementEventMap[Name]) => void,
  options?: AddEventListenerOptions,
) {
  const find = useEffectEvent(findTarget)
  const handle = useEffectEvent(handler)
  const { capture, passive } = options ?? {}
  useEffect(() => {
    if (Platform.OS !== 'web') return
    const target = find()
    const listener = (event: Event) => handle(event as HTMLElementEventMap[Name])
    target?.addEventListener(name, listener, { capture, passive })
    return () => target?.removeEventListener(name, listener, { capture })
  })
}

/** In the browser, an event of the element behind a view; on phones nothing. */
export const useWebEvent = <Name extends keyof HTMLElementEventMap>(
  ref: RefObject<unknown>,
  name: Name,
  handler: (event: HTMLElementEventMap[Name]) => void,
  options?: AddEventListenerOptions,
) => useBrowserListener(() => (ref.current instanceof EventTarget ? ref.current : null), name, handler, options)
