import { afterInteractions } from '@habitra/utils'
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { getDeepLink, setDeepLink, subscribeToDeepLink, type UniversalLink } from './deepLinkStore'

/** The stored link; `onChange` gets it when the view shows, and each later one. */
export function useDeepLink(onChange?: (link: UniversalLink | undefined) => void) {
  const link = useSyncExternalStore(subscribeToDeepLink, getDeepLink)
  const tell = useEffectEvent((next: UniversalLink | undefined) => onChange?.(next))
  useEffect(() => tell(link), [link])
  return link
}

/** For screens that a link leads to: forgets the link, which has done its work. */
export function useClearDeepLinkOnMount() {
  useEffect(() => afterInteractions(() => setDeepLink({ url: null })), [])
}
