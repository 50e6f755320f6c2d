import { Linking } from 'react-native'
import branch from 'react-native-branch'
import type { Links, ServiceLink } from './types'

export type { ServiceLink } from './types'

export const links: Links = {
  open: (url) => Linking.openURL(url),
  getInitialLink: () => Linking.getInitialURL(),
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  onServiceLink: (listener) =>
    branch.subscribe({
      onOpenComplete: ({ error, params, uri }) =>
        listener({ error: error ?? undefined, params: params as ServiceLink['params'], uri: uri ?? undefined }),
    }),
}
