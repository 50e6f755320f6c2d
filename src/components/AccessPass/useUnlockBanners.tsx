import { ActivityIndicator, BannerActions, BannerIcon, useBanner, useTheme } from '@habitra/native-ui'
import { CloseCircleSolid } from '@habitra/icons'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

/** Messages about a door, which stay until the next one. What a function returns withdraws its message. */
export function useUnlockBanners() {
  const { colors } = useTheme()
  const { add, clear } = useBanner()
  return {
    showUnlocking: () => {
      const banner = add({
        color: 'info',
        raised: true,
        border: false,
        children: localeStrings.salto_unlocking,
        leftDetail: <ActivityIndicator size={24} color={colors.infoPrimary} />,
      })
      return () => clear(banner)
    },
    /** With a way out of the trouble. */
    showFailure: (text: string, label: string, onPress: () => void) => {
      const dismiss = { label: common.localeStrings.dismiss, onPress: () => clear() }
      const banner = add({
        color: 'error',
        raised: true,
        border: false,
        children: text,
        leftDetail: <BannerIcon icon={CloseCircleSolid} />,
        bottomDetail: <BannerActions actions={[{ label, onPress }, dismiss]} />,
      })
      return () => clear(banner)
    },
  }
}
