import { useDeepCompareEffect } from '@habitra/hooks'
import { useState } from 'react'
import { Store, type StoreContextValue } from './Store'

/** For a provider: `value` goes into its context and stays the same; readers hear when the content has changed. */
export function useProviderStore<Value>(value: Value): { store: Store<Value>; value: StoreContextValue<Value> } {
  const [store] = useState(() => new Store(value))
  useDeepCompareEffect(() => store.setValue(value), [value])
  return { store, value: store }
}
