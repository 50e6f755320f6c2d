import { useContext, type Context } from 'react'

/** Makes the reader of a context that has no value of its own: outside a provider it fails at once, and says why. */
export const createUseProvidedContextHook = <Value>(
  context: Context<Value | undefined>,
  name = context.displayName ?? '',
) =>
  function useProvidedContext() {
    return provided(useContext(context), name)
  }

function provided<Value>(value: Value | undefined, name: string) {
  if (value === undefined)
    throw new Error(`useContext(${name}) hook must be called in a component that descends from a ${name} Provider`)
  return value
}
