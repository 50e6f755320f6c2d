import { listen } from '../standIn'
import type { Links } from './types'

export type { ServiceLink } from './types'

export const links: Links = {
  open: async (url) => {
    const { protocol } = new URL(url)
    if (protocol === 'http:' || protocol === 'https:') return openPage(url)
    if (protocol === 'mailto:' || protocol === 'tel:' || protocol === 'sms:') return location.assign(url)
    throw new Error(`No application opens ${protocol} links`)
  },
  openWifiSettings: async () => {
    throw new Error('A browser opens no settings')
  },
  // To try out a link that would start the app on a phone, add `?link=…` to the page's address.
  getInitialLink: async () => new URLSearchParams(location.search).get('link'),
  onLink: (listener) => listen('links.opened', listener),
  onServiceLink: (listener) => listen('links.service', listener),
}

function openPage(url: string) {
  // "noopener" as a feature would hide whether the browser has blocked the new page.
  const page = window.open('about:blank')
  if (!page) throw new Error('The browser has blocked the new page')
  page.opener = null
  page.location.href = url
}
