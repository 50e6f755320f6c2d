import { useModalState } from '@habitra/hooks'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useErrorBanner } from '../../../utils/banners'
import { localeStrings } from './strings'

/** Opens the editor of the network's password from a button, as long as the phone is online. */
export function useEditWifiMenu() {
  const { visible, onClose, onOpen } = useModalState()
  const { isOnline } = useOfflineBannerContext()
  const { showError, withdrawError } = useErrorBanner('community-wifi')
  const onPress = () => {
    withdrawError()
    if (isOnline) onOpen()
    else showError(localeStrings.must_connect_to_edit_pwd)
  }
  return { buttonProps: { 'aria-expanded': visible, onPress }, menuProps: { visible, onClose } }
}
