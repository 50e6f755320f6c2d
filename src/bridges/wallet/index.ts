import { listen } from '../standIn'
import type { Wallet, WalletViews } from './types'

export const wallet: Wallet = {
  addPass: () => {
    throw new Error('A browser has no wallet')
  },
  findPassUrl: async () => null,
  onPassAdded: (listener) => listen('wallet.passAdded', listener),
  onError: (listener) => listen('wallet.error', listener),
  onClosed: (listener) => listen('wallet.closed', listener),
  onPresented: (listener) => listen('wallet.presented', listener),
}

export const { IOSAddPassButton, IOSRoundedAddPassButton }: WalletViews = {
  IOSAddPassButton: undefined,
  IOSRoundedAddPassButton: undefined,
}
