import { isEqual } from '@habitra/utils'
import { useEffect, useRef, useState, type DependencyList, type EffectCallback } from 'react'

/** An effect whose dependencies are compared by the given rule, in place of React's own. */
function useEffectOnChange(
  effect: EffectCallback,
  dependencies: DependencyList,
  isSame: (a: DependencyList, b: DependencyList) => boolean,
) {
  const run = useRef<{ dependencies: DependencyList; stop: ReturnType<EffectCallback> }>(undefined)
  useEffect(() => {
    if (run.current && isSame(run.current.dependencies, dependencies)) return
    run.current?.stop?.()
    run.current = { dependencies, stop: effect() }
  })
  useEffect(
    () => () => {
      run.current?.stop?.()
      run.current = undefined
    },
    [],
  )
}

/** Runs again only when the dependencies differ in content. */
export const useDeepCompareEffect = (effect: EffectCallback, dependencies: DependencyList) =>
  useEffectOnChange(effect, dependencies, isEqual)

const haveSameValues = (a: DependencyList, b: DependencyList) =>
  a.length === b.length && a.every((value, index) => Object.is(value, b[index]))

/**
 * The action gets a question that it asks before it applies a late result: whether the view is still there and no
 * newer run has begun.
 */
export const useAsyncEffect = (action: (isCurrent: () => boolean) => Promise<void>, dependencies: DependencyList) =>
  useEffectOnChange(
    () => {
      let current = true
      void action(() => current)
      return () => {
        current = false
      }
    },
    dependencies,
    haveSameValues,
  )

function createMemo<T>() {
  let held: { dependencies: DependencyList; value: T } | undefined
  return (compute: () => T, dependencies: DependencyList): T => {
    if (!held || !isEqual(held.dependencies, dependencies)) held = { dependencies, value: compute() }
    return held.value
  }
}

/** Computed again only when the dependencies differ in content. */
export function useDeepCompareMemo<T>(compute: () => T, dependencies: DependencyList): T {
  const [memo] = useState(createMemo<T>)
  return memo(compute, dependencies)
}
