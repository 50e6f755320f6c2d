import { KitTextsContext, PlatformProvider as KitPlatformProvider } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { Modal } from '../Modal'
import { getKitTexts } from './kitTexts'

/**
 * Has the kit speak the app's language, and its dialogs and fields open in the app's own modal. Stands inside the
 * navigation container.
 */
export const PlatformProvider = ({ children }: PropsWithChildren) => (
  <KitTextsContext value={getKitTexts()}>
    <KitPlatformProvider components={{ Modal }}>{children}</KitPlatformProvider>
  </KitTextsContext>
)
