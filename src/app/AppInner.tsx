import { ActionSheetProvider, BannerProvider, StatusBannerProvider } from '@habitra/native-ui'
import { QueryClientProvider, type QueryClient } from '@tanstack/react-query'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { onBanner } from '../components/AppRoot'
import { DialogContextProvider } from '../components/DialogQueue'
import { OfflineBannerProvider } from '../components/OfflineBanner'
import { RootStack } from './RootStack'

/** The providers around every screen. Nothing is drawn until the cache is ready. */
export function AppInner({ client }: { client?: QueryClient }) {
  const insets = useSafeAreaInsets()
  if (!client) return null
  return (
    <QueryClientProvider client={client}>
      <StatusBannerProvider>
        <BannerProvider insets={{ ...insets, bottom: insets.bottom + 24 }} onBanner={onBanner}>
          <OfflineBannerProvider>
            <ActionSheetProvider>
              <DialogContextProvider>
                <RootStack />
              </DialogContextProvider>
            </ActionSheetProvider>
          </OfflineBannerProvider>
        </BannerProvider>
      </StatusBannerProvider>
    </QueryClientProvider>
  )
}
