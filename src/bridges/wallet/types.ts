import type { ComponentType } from 'react'
import type { ViewProps } from 'react-native'

/** The system's own drawings of the button that adds a pass; none in a build that adds no passes. */
export interface WalletViews {
  IOSAddPassButton: ComponentType<ViewProps> | undefined
  IOSRoundedAddPassButton: ComponentType<ViewProps> | undefined
}

/** Access passes in the phone's wallet. An iPhone's feature. */
export interface Wallet {
  /** Opens the phone's own sheet; what became of it arrives as one of the events. */
  addPass: (pass: WalletPass) => void
  /** The address of the app's pass when the wallet holds one. */
  findPassUrl: () => Promise<string | null | undefined>
  onPassAdded: (listener: (event: { url: string }) => void) => () => void
  onError: (listener: (event: { message: string }) => void) => () => void
  onClosed: (listener: () => void) => () => void
  onPresented: (listener: () => void) => () => void
}

export interface WalletPass {
  sharingInstanceId: string
  provisioningCredentialId: string
  cardTemplateId: string
}
