import { record } from '../standIn'
import type { AccessControl } from './types'

export const accessControl: AccessControl = {
  removeBleStatusListeners: () => record('accessControl.removeBleStatusListeners'),
  unauthenticate: async () => record('accessControl.unauthenticate'),
  enableApplePay: () => record('accessControl.enableApplePay'),
  disableApplePay: () => record('accessControl.disableApplePay'),
}
