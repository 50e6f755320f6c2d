import { BannerProvider, ThemeProvider } from '@habitra/native-ui'
import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { client } from './queryClient'

// Replies arrive between the steps of a test.
notifyManager.setNotifyFunction((notify) => act(notify))

// What the cache would forget in minutes keeps Jest from ending.
afterAll(() => client.clear())

/** What the app's hooks find around them: its cache, its theme and a place for banners. */
export const TestProviders = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <ThemeProvider>
      <BannerProvider>{children}</BannerProvider>
    </ThemeProvider>
  </QueryClientProvider>
)
