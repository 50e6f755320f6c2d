import { shortcuts } from '../bridges/shortcuts'
import { createNativeSubscription } from './nativeSubscription'

const invocations = createNativeSubscription(shortcuts.onSceneShortcut)

let isLaunchTaken = false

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
    return shortcuts.getSceneShortcutData()
  },
}
