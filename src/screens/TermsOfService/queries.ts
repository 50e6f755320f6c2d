import { useQuery } from '@tanstack/react-query'
import { settings } from '../../utils/settings'
import { within } from '../../utils/timeLimit'

export const useTermsOfServiceUri = () => settings.termsOfServiceUrl

const PATIENCE = 10_000

/** Whether the page can be had: a browser doesn't tell what has become of a page inside another. */
export function usePageQuery(uri: string) {
  return useQuery({
    queryKey: ['web-page', uri],
    queryFn: () => load(uri),
    gcTime: 0,
    retry: false,
    networkMode: 'always', // Without a network it fails, instead of waiting for one.
  })
}

async function load(uri: string) {
  await within(PATIENCE, fetch(uri, { mode: 'no-cors' }))
  return true
}
