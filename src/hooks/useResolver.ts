import { useEffect, useEffectEvent, useState } from 'react'

/** The screen has gone before the value was known. */
export class UnresolvedValueError extends Error {
  name = 'UnresolvedValueError'

  constructor() {
    super('Component unmounted before value was resolved')
  }

  /** For a chain of promises that may end with its screen: `.catch(UnresolvedValueError.catch)`. */
  static catch(error: unknown) {
    if (!(error instanceof UnresolvedValueError)) throw error
  }
}

/**
 * For steps that wait for what the screen learns only later, while it is null or undefined. The returned function gives a
 * promise of the value; if the screen goes first, of the fallback, or it rejects with an `UnresolvedValueError`.
 */
export function useResolver<Value, Fallback = never>(
  value: Value,
  options?: { fallback: Fallback },
): () => Promise<NonNullable<Value> | Fallback> {
  const [resolver] = useState(createResolver<NonNullable<Value> | Fallback>)
  useEffect(() => resolver.take(value ?? undefined), [resolver, value])

  const end = useEffectEvent(() => resolver.end(options))
  useEffect(() => () => end(), [])
  return resolver.get
}

interface Waiting<Result> {
  resolve: (result: Result) => void
  reject: (error: Error) => void
}

function createResolver<Result>() {
  let latest: Result | undefined
  let waiting: Waiting<Result>[] = []
  let settle: (caller: Waiting<Result>) => void = (caller) => waiting.push(caller)
  return {
    get: () =>
      new Promise<Result>((resolve, reject) => {
        if (latest === undefined) settle({ resolve, reject })
        else resolve(latest)
      }),
    take: (value: Result | undefined) => {
      latest = value
      if (value === undefined) return
      waiting.forEach(({ resolve }) => resolve(value))
      waiting = []
    },
    end: (options: { fallback: Result } | undefined) => {
      settle = ({ resolve, reject }) => (options ? resolve(options.fallback) : reject(new UnresolvedValueError()))
      waiting.forEach(settle)
    },
  }
}
