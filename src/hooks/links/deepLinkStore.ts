import { links } from '../../bridges/links'

/** `url` is null once the link has done its work. */
export interface UniversalLink {
  url: string | null
}

type Listener = (link: UniversalLink) => void

let stored: UniversalLink | undefined
const listeners = new Set<Listener>()

/** The latest link from outside, nothing before the first. */
export const getDeepLink = () => stored

export function setDeepLink(link: UniversalLink) {
  stored = link
  listeners.forEach((listener) => listener(link))
}

export function subscribeToDeepLink(listener: Listener) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Takes up the link that started the app, and from now on each one that is opened, also while nobody is signed in. */
export function followLinks() {
  links.onLink((url) => setDeepLink({ url }))
  void links
    .getInitialLink()
    .catch(() => null)
    .then((url) => stored ?? setDeepLink({ url })) // A link opened meanwhile is the later one.
}
