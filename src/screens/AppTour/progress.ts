/*
 * Remembers in async storage which tour sections were viewed and offers that record through React
 * Query. The query reads from the store, and both mutations write to the store first and then
 * invalidate the query's key, so mounted readers fetch the new state.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { boolean, object } from 'yup'
import { asyncStorageKeys, concurrentAsyncStorage, storeQueryKeys } from '../../utils/storage'

export const { tourItemsViewed } = asyncStorageKeys

export const tourItemsViewedKeys = {
  queryKey: storeQueryKeys.detail(tourItemsViewed),
  asyncStorageKey: tourItemsViewed,
}

/**
 * These keys also produce the TourSection type and the storage schema, so a new section starts
 * here.
 */
const nothingViewed = {
  Dashboard: false,
  SmartHome: false,
  Access: false,
  Community: false,
  Privacy: false,
  Help: false,
}

export type TourSection = keyof typeof nothingViewed
export type TourItemsViewed = Partial<Record<TourSection, boolean>>

/**
 * The booleans are optional in the schema, so a stored record that lacks a section still
 * validates, in line with the Partial type.
 */
const store = concurrentAsyncStorage<TourItemsViewed>({
  key: tourItemsViewed,
  schema: object(Object.fromEntries(Object.keys(nothingViewed).map((section) => [section, boolean()]))).required(),
  default: nothingViewed,
})

/** Which sections of the tour the resident has seen on this phone. */
export const useTourItemsViewed = () =>
  useQuery({ queryKey: tourItemsViewedKeys.queryKey, queryFn: store.get, networkMode: 'always' })

/**
 * Spreading the current record keeps the other sections: marking Help after Dashboard leaves both
 * true, and marking one twice changes nothing.
 */
export const useSetTourItemViewed = () =>
  useTourItemsMutation((section: TourSection) => store.update((viewed) => ({ ...viewed, [section]: true })))

export const useClearTourItemsViewed = () => useTourItemsMutation((_: void) => store.update(() => nothingViewed))

function useTourItemsMutation<Variables>(mutationFn: (variables: Variables) => Promise<TourItemsViewed>) {
  const client = useQueryClient()
  return useMutation({
    mutationFn,
    // Returning the promise keeps the mutation pending until active readers have refetched.
    onSuccess: () => client.invalidateQueries({ queryKey: tourItemsViewedKeys.queryKey }),
  })
}
