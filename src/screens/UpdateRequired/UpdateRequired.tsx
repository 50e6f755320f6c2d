import { AlertDialog } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { useState } from 'react'
import { links } from '../../bridges/links'
import { SplashBackground } from '../../components/SplashBackground'
import { useErrorBanner } from '../../utils/banners'
import { settings } from '../../utils/settings'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

/** Blocks an app that is too old: its only way leads to the store. */
export function UpdateRequired() {
  const [isPictureLoaded, setPictureLoaded] = useState(false)
  const { showError, withdrawError } = useErrorBanner('app-store')
  const { update_required_title, update_required_text, update_required_error_banner } = localeStrings

  const openStore = () => {
    withdrawError()
    links.open(getAppStoreUrl()).catch(() => showError(update_required_error_banner, { dismissBelow: true }))
  }

  return (
    <SplashBackground onImageLoaded={() => setPictureLoaded(true)}>
      <AlertDialog
        visible={isPictureLoaded}
        title={update_required_title}
        description={update_required_text}
        alertText={common.localeStrings.update_label}
        onClose={openStore}
      />
    </SplashBackground>
  )
}

export const getAppStoreUrl = () => (getPhoneSystem() === 'ios' ? settings.appStoreUrl : settings.playStoreUrl)
