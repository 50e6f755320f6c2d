import { useContext, type Context } from 'react'

/** Makes a hook for a context without a default value. Outside a provider it throws, and says why. */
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
