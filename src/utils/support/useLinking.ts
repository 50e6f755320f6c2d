import { links } from '../../bridges/links'
import { useErrorBanner, useMessageBanner } from '../banners'
import { settings } from '../settings'
import { common } from '../strings'

/** The application that a link needs; a resident without one is told its name. */
export type LinkKind = 'phone' | 'email' | 'browser'

/** Opens addresses outside the app. A failure ends in a banner, or in what `tell` does: `openURL` never rejects. */
export function useLinking(kind?: LinkKind, tell?: () => void) {
  const { showError, withdrawError } = useErrorBanner('link')
  const showNoAppBanner = useShowNoAppStatusBanner()

  const openURL = async (url: string, schemes = openedSchemes) => {
    if (url === lastOpened.url && Date.now() - lastOpened.at < DOUBLE_TAP_MS) return
    lastOpened = { url, at: Date.now() }
    withdrawError()
    try {
      return await open(url, schemes)
    } catch (error) {
      lastOpened = nothing
      console.warn('useLinking', error)
      if (tell) return tell()
      if (kind) return showNoAppBanner(kind)
      const { cannot_open_url, formatString } = common.localeStrings
      showError(formatString(cannot_open_url, toShownUrl(url)), { dismissBelow: true })
    }
  }
  return { openURL }
}

/** A double tap opens one page, not two. */
const DOUBLE_TAP_MS = 500
const nothing = { url: '', at: 0 }
let lastOpened = nothing

/** Many addresses come from the platform and from messages: with another scheme they could start any app. */
const openedSchemes = /^(https?|mailto|tel|sms|habitra):/i

/** For what can only be a page. */
export const pageSchemes = /^https?:/i

async function open(url: string, schemes: RegExp) {
  if (!schemes.test(url) && !getOwnAddresses().includes(url)) throw new Error('Not an address that the app opens')
  return links.open(url)
}

/** Partners' apps have schemes of their own. */
const getOwnAddresses = () => [settings.hiddenPartnerUrl, ...Object.values(settings.partnerUrls)]

const toShownUrl = (url: string) => (url === settings.hiddenPartnerUrl ? 'provided URL' : url)

export function useShowNoAppStatusBanner() {
  const showMessage = useMessageBanner()
  return (kind: LinkKind) => {
    const { no_application_available, formatString } = common.localeStrings
    showMessage({ color: 'info', text: formatString(no_application_available, kind) })
  }
}
