import { requireNativeComponent, UIManager, type ViewProps } from 'react-native'
import { listen, ownModule } from '../ownModule'
import type { Wallet, WalletViews } from './types'

interface WalletPassModule {
  addPass: (sharingInstanceId: string, provisioningCredentialId: string, cardTemplateId: string) => void
  findPassUrl: () => Promise<string | null>
}

const module = ownModule<WalletPassModule>('WalletPassModule')

export const wallet: Wallet = {
  addPass: ({ sharingInstanceId, provisioningCredentialId, cardTemplateId }) => {
    if (!module) throw new Error('This build adds no wallet passes')
    module.addPass(sharingInstanceId, provisioningCredentialId, cardTemplateId)
  },
  findPassUrl: async () => module?.findPassUrl(),
  onPassAdded: (listener) => listen(module, 'pass_added', listener),
  onError: (listener) => listen(module, 'error', listener),
  onClosed: (listener) => listen(module, 'closed', listener),
  onPresented: (listener) => listen(module, 'presented', listener),
}

const nativeView = (name: keyof WalletViews) =>
  UIManager.hasViewManagerConfig(name) ? requireNativeComponent<ViewProps>(name) : undefined

export const { IOSAddPassButton, IOSRoundedAddPassButton }: WalletViews = {
  IOSAddPassButton: nativeView('IOSAddPassButton'),
  IOSRoundedAddPassButton: nativeView('IOSRoundedAddPassButton'),
}
