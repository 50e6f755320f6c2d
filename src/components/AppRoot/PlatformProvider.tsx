import { KitTextsContext, PlatformProvider as KitPlatformProvider } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { Modal } from '../Modal'
import { getKitTexts } from './kitTexts'

/**
 * Gives the kit the app's language and the app's own modal for its dialogs and fields. Must be inside the navigation
 * container.
 */
export const PlatformProvider = ({ children }: PropsWithChildren) => (
  <KitTextsContext value={getKitTexts()}>
    <KitPlatformProvider components={{ Modal }}>{children}</KitPlatformProvider>
  </KitTextsContext>
)
