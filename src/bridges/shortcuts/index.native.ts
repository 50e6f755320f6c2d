import { listen, ownModule } from '../ownModule'
import type { Shortcuts } from './types'

interface ShortcutService {
  donateSceneShortcut: (sceneId: number, sceneName: string, unitId: number) => void
  getSceneShortcutData: () => Promise<unknown>
}

const module = ownModule<ShortcutService>('ShortcutService')

export const shortcuts: Shortcuts = {
  donateSceneShortcut: ({ sceneId, sceneName, unitId }) => module?.donateSceneShortcut(sceneId, sceneName, unitId),
  getSceneShortcutData: async () => module?.getSceneShortcutData(),
  onSceneShortcut: (listener) => listen(module, 'scene_shortcut_invoked', listener),
}
