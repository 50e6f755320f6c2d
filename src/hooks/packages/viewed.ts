import { storedIds, useSetStoredIds, useStoredIds } from '../../utils/storage'

const viewedPackages = storedIds('viewedPackages', 'number')

/** The packages that the resident has opened on this phone. */
export const useGetViewedPackages = () => useStoredIds(viewedPackages).data ?? []

export function useSetViewedPackage() {
  const { mutate } = useSetStoredIds(viewedPackages)
  return (id: number) => mutate((viewed) => [...viewed, id])
}
