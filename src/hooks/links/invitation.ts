import { settings } from '../../utils/settings'

/** Where a new resident registers, and the token that lets them. */
export type Invitation = [region: string, token: string]

export function readInvitation(link: string): Invitation | undefined {
  try {
    const { protocol, host, search } = new URL(link)
    if (protocol !== 'https:' || !settings.linkHosts.includes(host)) return undefined
    const { region, token } = readQuery(search)
    return region && token ? [region, token] : undefined
  } catch {
    return undefined // Unreadable: no invitation.
  }
}

/** Not by `URLSearchParams`, which would take a "+" of a token for a blank. */
const readQuery = (search: string): Partial<Record<string, string>> =>
  Object.fromEntries(
    search
      .slice(1)
      .split('&')
      .map((part) => {
        const [name = '', ...value] = part.split('=')
        return [name, decodeURIComponent(value.join('='))]
      }),
  )
