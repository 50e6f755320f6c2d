import { useEffect } from 'react'
import { links, type ServiceLink } from '../../bridges/links'
import { settings } from '../../utils/settings'
import { takeUpLink } from './deepLinkStore'

/** Follows the links through which the link service has opened the app. */
export const useBranch = () => useEffect(() => links.onServiceLink(take), [])

function take({ error, params, uri }: ServiceLink) {
  if (error) console.error('[links] a link could not be read:', error)
  if (error || !params) return
  // A plain link has already come from the phone itself.
  if (!params['+clicked_branch_link'] && params['+non_branch_link'] !== undefined) return
  const url = uri?.includes(settings.linkServiceDomain) ? uri : params['~referring_link']
  // iPhones tell of each return to the app, also of one without a link: the link that is being followed stays.
  if (url) void takeUpLink(url)
}
