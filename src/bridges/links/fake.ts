import { fakeEvent, fakeState } from '../fakes'
import type { Links, ServiceLink } from './types'

export type { ServiceLink } from './types'

/** `failure`: what opening an address rejects with while it is set. */
const state = fakeState(() => ({
  opened: [] as string[],
  initialLink: null as string | null,
  failure: undefined as Error | undefined,
}))
const linkEvents = fakeEvent<string>()
const serviceLinkEvents = fakeEvent<ServiceLink>()

export const links = {
  state,
  linkEvents,
  serviceLinkEvents,
  open: async (url) => {
    if (state.failure) throw state.failure
    state.opened.push(url)
    return true
  },
  openWifiSettings: async () => {
    if (state.failure) throw state.failure
  },
  getInitialLink: async () => state.initialLink,
  onLink: linkEvents.listen,
  onServiceLink: serviceLinkEvents.listen,
} satisfies Links & Record<string, unknown>
