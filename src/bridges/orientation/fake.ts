import { fakeState } from '../fakes'
import type { Orientation, ScreenOrientation } from './types'

const state = fakeState(() => ({ locked: undefined as Orientation | undefined }))

export const orientation = {
  state,
  lock: (orientation) => {
    state.locked = orientation
  },
} satisfies ScreenOrientation & { state: typeof state }
