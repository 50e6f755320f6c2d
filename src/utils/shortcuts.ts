import { shortcuts } from '../bridges/shortcuts'
import { createNativeSubscription } from './nativeSubscription'

const invocations = createNativeSubscription(shortcuts.onSceneShortcut)

const startedAt = Date.now()
let isLaunchTaken = false

/** Milliseconds: enough to sign in first. Hours later nobody expects a door to open. */
const LAUNCH_HOLDS_FOR = 5 * 60_000

/** Scenes that an iPhone offers outside the app. */
export const ShortcutServiceBridge = {
  donateSceneShortcut: ({ unitId, ...scene }: { sceneId: number; sceneName: string; unitId?: number }) => {
    if (unitId) shortcuts.donateSceneShortcut({ ...scene, unitId })
  },
  subscribeToSceneShortcuts: invocations.replace,
  removeListener: invocations.remove,
  /** The shortcut that started the app, for whoever asks first: its scene shouldn't play again with every new dashboard. */
  getSceneShortcutData: async () => {
    if (isLaunchTaken) return undefined
    isLaunchTaken = true
    return Date.now() < startedAt + LAUNCH_HOLDS_FOR ? shortcuts.getSceneShortcutData() : undefined
  },
}
