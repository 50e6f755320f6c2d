/*
 * Wraps the screens in the query client and in the layers for banners, action sheets, dialogs and
 * the debug menu. The nesting matters, since a React context reaches only what is inside it: the
 * client is outermost, so every layer can read queries, and an inner layer can use the outer ones
 * but not the reverse.
 */
import { ActionSheetProvider, BannerProvider, StatusBannerProvider } from '@habitra/native-ui'
import { QueryClientProvider, type QueryClient } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'
import { onBanner } from '../components/AppRoot'
import { DebugMenuContextProvider } from '../components/DebugMenuContext'
import { DialogContextProvider } from '../components/DialogQueue'
import { OfflineBannerProvider } from '../components/OfflineBanner'
import { useBannerInsets } from '../hooks/useBannerInsets'

/** What every screen stands in: the platform's data, and the layers that open over screens. */
export function Providers({ client, children }: PropsWithChildren<{ client: QueryClient }>) {
  // Called above the providers, so it can't use their contexts. Both banner layers get the same
  // insets.
  const insets = useBannerInsets()
  return (
    <QueryClientProvider client={client}>
      <StatusBannerProvider insets={insets}>
        <BannerProvider insets={insets} onBanner={onBanner}>
          <OfflineBannerProvider>
            <ActionSheetProvider>
              <DialogContextProvider>
                <DebugMenuContextProvider>{children}</DebugMenuContextProvider>
              </DialogContextProvider>
            </ActionSheetProvider>
          </OfflineBannerProvider>
        </BannerProvider>
      </StatusBannerProvider>
    </QueryClientProvider>
  )
}
