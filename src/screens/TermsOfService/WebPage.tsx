import type { WebPageProps } from './types'

/** Without `allow-top-navigation` no link in the page can take the app's place. */
export const WebPage = ({ uri, title }: WebPageProps) => (
  <iframe
    src={uri}
    title={title}
    sandbox="allow-forms allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts"
    // Else a page without a colour of its own would stand on the app's, which may be dark.
    style={{ flex: 1, border: 0, backgroundColor: 'white', colorScheme: 'light' }}
  />
)
