import { PlatformProvider as KitPlatformProvider } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { Modal } from '../Modal'

/** Has the kit's dialogs and fields open in the app's own modal. Stands inside the navigation container. */
export const PlatformProvider = ({ children }: PropsWithChildren) => (
  <KitPlatformProvider components={{ Modal }}>{children}</KitPlatformProvider>
)
