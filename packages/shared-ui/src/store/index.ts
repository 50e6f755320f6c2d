export { Store, type StoreContextValue } from './Store'
export { useContextSelector } from './useContextSelector'
export { useProviderStore } from './useProviderStore'
