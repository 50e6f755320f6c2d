import { listen, record } from '../standIn'
import type { Shortcuts } from './types'

export const shortcuts: Shortcuts = {
  donateSceneShortcut: (scene) => record('shortcuts.donateSceneShortcut', scene),
  getSceneShortcutData: async () => undefined,
  onSceneShortcut: (listener) => listen('shortcuts.invoked', listener),
}
