import type { Ref, RefCallback } from 'react'

function passTo<T>(ref: Ref<T> | undefined, handle: T | null): () => void {
  if (typeof ref === 'function') return ref(handle) || (() => ref(null))
  if (!ref) return () => undefined
  ref.current = handle
  return () => {
    ref.current = null
  }
}

/** One ref that hands the view to several; missing ones are skipped. */
export const mergeRefs =
  <T>(refs: readonly (Ref<T> | undefined)[]): RefCallback<T> =>
  (handle) => {
    const releases = refs.map((ref) => passTo(ref, handle))
    return () => releases.forEach((release) => release())
  }
