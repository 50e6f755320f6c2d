import { BannerProvider, ThemeProvider } from '@habitra/native-ui'
import { QueryClientProvider } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'
import { client } from './queryClient'

/** What the app's hooks find around them: its cache, its theme and a place for banners. */
export const TestProviders = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <ThemeProvider>
      <BannerProvider>{children}</BannerProvider>
    </ThemeProvider>
  </QueryClientProvider>
)
