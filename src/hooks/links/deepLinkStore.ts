import { links } from '../../bridges/links'
import { keepErrand } from '../../utils/errands'
import { mayCloseAll } from '../../utils/units'
import { readInvitation } from './invitation'
import { isInvitationUsed } from './usedInvitations'

/** `url` is null once the link has done its work. */
export interface UniversalLink {
  url: string | null
}

type Listener = (link: UniversalLink) => void

let stored: UniversalLink | undefined
const listeners = new Set<Listener>()

const errand = keepErrand<string>({
  name: 'link',
  show: (url = null) => {
    const link = { url }
    stored = link
    listeners.forEach((listener) => listener(link))
  },
  isForAnybody: (url) => readInvitation(url) !== undefined,
})

/** The latest link from outside, nothing before the first. */
export const getDeepLink = () => stored

export function setDeepLink({ url }: UniversalLink) {
  if (url) errand.open(url)
  else if (stored?.url !== null) errand.take()
}

export function subscribeToDeepLink(listener: Listener) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/**
 * Every link from outside comes in here. An invitation that was used is passed over, and so is one for which the resident
 * doesn't want to give up what is unsaved: the registration takes the place of all screens.
 */
export async function takeUpLink(url: string | null) {
  const [, token] = (url && readInvitation(url)) || []
  if (!token || (!(await isInvitationUsed(token)) && (await mayCloseAll()))) setDeepLink({ url })
}

/** From now on, takes up each link that is opened, also while nobody is signed in. */
export const followLinks = () => void links.onLink((url) => void takeUpLink(url))

/**
 * Takes up the link that has opened the app's window. Android closes the window when somebody goes back from the first
 * page, and the next link opens a new one while the app still runs.
 */
export async function takeUpInitialLink() {
  const before = stored
  const url = await errand.readLaunch(links.getInitialLink)
  if (url && stored === before) await takeUpLink(url) // A link opened meanwhile is the later one.
}
