import { KitTextsContext, PlatformProvider as KitPlatformProvider } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { imagePicker } from '../../bridges/imagePicker'
import { Modal } from '../Modal'
import { getKitTexts } from './kitTexts'

/**
 * Gives the kit the app's language, the app's own modal for its dialogs and fields, and the phone's pickers. Must be inside the navigation
 * container.
 */
export const PlatformProvider = ({ children }: PropsWithChildren) => (
  <KitTextsContext value={getKitTexts()}>
    <KitPlatformProvider components={{ Modal }} modules={{ ImagePicker: imagePicker }}>
      {children}
    </KitPlatformProvider>
  </KitTextsContext>
)
