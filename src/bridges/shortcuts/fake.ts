import { fakeEvent, fakeState } from '../fakes'
import type { SceneShortcut, Shortcuts } from './types'

const state = fakeState(() => ({ donated: [] as SceneShortcut[], launchedBy: undefined as unknown }))
const invocations = fakeEvent<unknown>()

export const shortcuts = {
  state,
  invocations,
  donateSceneShortcut: (scene) => void state.donated.push(scene),
  getSceneShortcutData: async () => state.launchedBy,
  onSceneShortcut: invocations.listen,
} satisfies Shortcuts & Record<string, unknown>
