import { View } from 'react-native'
import { fakeEvent, fakeState } from '../fakes'
import type { Wallet, WalletPass, WalletViews } from './types'

const state = fakeState(() => ({ requested: [] as WalletPass[], passUrl: null as string | null }))
const added = fakeEvent<{ url: string }>()
const errors = fakeEvent<{ message: string }>()
const closed = fakeEvent()
const presented = fakeEvent()

export const wallet = {
  state,
  added,
  errors,
  closed,
  presented,
  addPass: (pass) => void state.requested.push(pass),
  findPassUrl: async () => state.passUrl,
  onPassAdded: added.listen,
  onError: errors.listen,
  onClosed: closed.listen,
  onPresented: presented.listen,
} satisfies Wallet & Record<string, unknown>

export const { IOSAddPassButton, IOSRoundedAddPassButton }: WalletViews = {
  IOSAddPassButton: View,
  IOSRoundedAddPassButton: View,
}
