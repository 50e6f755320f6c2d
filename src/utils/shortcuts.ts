import { shortcuts } from '../bridges/shortcuts'
import { keepErrand } from './errands'
import { createNativeSubscription } from './nativeSubscription'

const invocations = createNativeSubscription(shortcuts.onSceneShortcut)

let launched: unknown

const errand = keepErrand<unknown>({
  name: 'shortcut',
  show: (shortcut) => {
    launched = shortcut
  },
})

let launchRead: Promise<void> | undefined

/** Keeps the shortcut that has started the app for whoever is signed in, or was last. */
export const keepLaunchShortcut = () => (launchRead ??= readLaunchShortcut())

async function readLaunchShortcut() {
  const shortcut = await errand.readLaunch(shortcuts.getSceneShortcutData)
  if (shortcut) errand.open(shortcut)
}

/** Scenes that an iPhone offers outside the app. */
export const ShortcutServiceBridge = {
  donateSceneShortcut: ({ unitId, ...scene }: { sceneId: number; sceneName: string; unitId?: number }) => {
    if (unitId) shortcuts.donateSceneShortcut({ ...scene, unitId })
  },
  subscribeToSceneShortcuts: invocations.replace,
  removeListener: invocations.remove,
  /** The shortcut that started the app, for whoever asks first: its scene shouldn't play again with every new dashboard. */
  getSceneShortcutData: async () => {
    await keepLaunchShortcut()
    const shortcut = launched ?? undefined
    errand.forget()
    return shortcut
  },
}
