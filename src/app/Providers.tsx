import { ActionSheetProvider, BannerProvider, StatusBannerProvider } from '@habitra/native-ui'
import { QueryClientProvider, type QueryClient } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { onBanner } from '../components/AppRoot'
import { DialogContextProvider } from '../components/DialogQueue'
import { OfflineBannerProvider } from '../components/OfflineBanner'

/** What every screen stands in: the platform's data, and the layers that open over screens. */
export function Providers({ client, children }: PropsWithChildren<{ client: QueryClient }>) {
  const insets = useSafeAreaInsets()
  return (
    <QueryClientProvider client={client}>
      <StatusBannerProvider>
        <BannerProvider insets={{ ...insets, bottom: insets.bottom + 24 }} onBanner={onBanner}>
          <OfflineBannerProvider>
            <ActionSheetProvider>
              <DialogContextProvider>{children}</DialogContextProvider>
            </ActionSheetProvider>
          </OfflineBannerProvider>
        </BannerProvider>
      </StatusBannerProvider>
    </QueryClientProvider>
  )
}
