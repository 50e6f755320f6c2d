import { ActionSheetProvider, BannerProvider } from '@habitra/native-ui'
import { QueryClientProvider, type QueryClient } from '@tanstack/react-query'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { onBanner } from '../components/AppRoot'
import { HubOfflineBannerProvider } from '../components/HubOffline'
import { OfflineBannerProvider } from '../components/OfflineBanner'
import { PersonaContextProvider } from '../hooks/persona'
import { RootStack } from './RootStack'

/** What every screen stands in. Nothing shows before the app's start has brought the cache. */
export function AppInner({ client }: { client?: QueryClient }) {
  const insets = useSafeAreaInsets()
  if (!client) return null
  return (
    <QueryClientProvider client={client}>
      <BannerProvider insets={{ ...insets, bottom: insets.bottom + 24 }} onBanner={onBanner}>
        <OfflineBannerProvider>
          <ActionSheetProvider>
            <PersonaContextProvider>
              <HubOfflineBannerProvider>
                <RootStack />
              </HubOfflineBannerProvider>
            </PersonaContextProvider>
          </ActionSheetProvider>
        </OfflineBannerProvider>
      </BannerProvider>
    </QueryClientProvider>
  )
}
