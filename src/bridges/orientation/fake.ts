import { fakeState } from '../fakes'
import type { Orientation, ScreenOrientation } from './types'

const state = fakeState(() => ({ locked: undefined as Orientation | undefined }))

export const orientation: ScreenOrientation & { state: typeof state } = {
  state,
  lock: (orientation) => {
    state.locked = orientation
  },
}
