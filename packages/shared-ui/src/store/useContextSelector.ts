import { isEqual } from '@habitra/utils'
import { useContext, useState, useSyncExternalStore, type Context } from 'react'
import type { StoreContextValue } from './Store'

/** A slice of the provider's value; the view draws again only when that slice differs in content. */
export function useContextSelector<Value, Slice>(
  context: Context<StoreContextValue<Value> | undefined>,
  selector: (value: Value) => Slice,
): Slice {
  const { subscribe, getSnapshot } = provided(useContext(context))
  const [keep] = useState(createKeeper<Slice>)
  const getSlice = () => keep(selector(getSnapshot()))
  return useSyncExternalStore(subscribe, getSlice, getSlice)
}

function provided<Store>(store: Store | undefined): Store {
  if (!store) throw new Error('useContextSelector must be used within a StoreProvider')
  return store
}

/** Gives back the earlier slice as long as new ones equal it. */
function createKeeper<Slice>() {
  let kept: { slice: Slice } | undefined
  return (slice: Slice) => {
    if (!kept || !isEqual(kept.slice, slice)) kept = { slice }
    return kept.slice
  }
}
