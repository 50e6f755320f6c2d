import {
  KitTextsContext,
  PlatformProvider as KitPlatformProvider,
  undrawable,
  UploadcareProvider,
} from '@habitra/native-ui'
import { uploadHosts } from '@habitra/utils'
import type { PropsWithChildren } from 'react'
import { crashReporting } from '../../bridges/crashReporting'
import { documentPicker } from '../../bridges/documentPicker'
import { imagePicker } from '../../bridges/imagePicker'
import { onNewRecord } from '../../utils/queryClient'
import { settings } from '../../utils/settings'
import { Modal } from '../Modal'
import { getKitTexts } from './kitTexts'

uploadHosts.api = settings.uploadApiUrl
uploadHosts.cdn = settings.uploadCdnUrl

undrawable.report = crashReporting.captureException
undrawable.onNewRecord = onNewRecord

/**
 * Gives the kit the app's language, the app's own modal for its dialogs and fields, the phone's pickers and the key for
 * uploads. Must be inside the navigation container.
 */
export const PlatformProvider = ({ children }: PropsWithChildren) => (
  <KitTextsContext value={getKitTexts()}>
    <KitPlatformProvider components={{ Modal }} modules={{ DocumentPicker: documentPicker, ImagePicker: imagePicker }}>
      <UploadcareProvider publicKey={settings.uploadPublicKey}>{children}</UploadcareProvider>
    </KitPlatformProvider>
  </KitTextsContext>
)
