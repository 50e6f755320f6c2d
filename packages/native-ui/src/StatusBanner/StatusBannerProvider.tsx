import { StatusBannerProvider as PlainStatusBannerProvider, type StatusBannerProviderProps } from '@habitra/shared-ui'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Status banners that keep clear of the phone's own edge. */
export const StatusBannerProvider = (props: StatusBannerProviderProps) => (
  <PlainStatusBannerProvider insets={useSafeAreaInsets()} {...props} />
)
