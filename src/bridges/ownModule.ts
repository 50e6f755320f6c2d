import { requireOptionalNativeModule } from 'expo'

/** An Expo module linked into the phone build under `name`; none in a build without it. */
export function ownModule<Module extends object>(name: string) {
  return requireOptionalNativeModule<Module & EventSource>(name)
}

interface EventSource {
  addListener: (event: string, listener: (payload: never) => void) => { remove: () => void }
}

/** Without the module there is nothing to hear. */
export function listen<Payload>(module: EventSource | null, event: string, listener: (payload: Payload) => void) {
  const subscription = module?.addListener(event, listener)
  return () => subscription?.remove()
}
