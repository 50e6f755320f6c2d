import branch from 'react-native-branch'
import type { Links, ServiceLink } from './types'

/** In a file of its own: the library's code can't even be loaded in a build without its native part. */
export const subscribeToBranch: Links['onServiceLink'] = (listener) =>
  branch.subscribe({
    onOpenComplete: ({ error, params, uri }) =>
      listener({ error: error ?? undefined, params: params as ServiceLink['params'], uri: uri ?? undefined }),
  })
