import type { QueryClient } from '@tanstack/react-query'
import { Providers } from './Providers'
import { RootStack } from './RootStack'

/** Nothing is drawn until the cache is ready. */
export const AppInner = ({ client }: { client?: QueryClient }) =>
  client && (
    <Providers client={client}>
      <RootStack />
    </Providers>
  )
