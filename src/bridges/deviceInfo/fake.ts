import { fakeState } from '../fakes'
import type { DeviceInfo } from './types'

const state = fakeState(() => ({ installTimestamp: 0 as unknown, failure: undefined as Error | undefined }))

export const deviceInfo: DeviceInfo & { state: typeof state } = {
  state,
  modelName: 'Pixel 9',
  systemVersion: '36',
  getInstallTimestamp: async () => {
    if (state.failure) throw state.failure
    return state.installTimestamp
  },
}
