import { useErrorBanner } from '../../utils/banners'

/** A try can fail on one screen of the set-up and be made again on another. */
export const useSetupError = () => useErrorBanner('network-setup')
