/** Scenes that the phone offers outside the app, by voice and in its search. An iPhone's feature. */
export interface Shortcuts {
  donateSceneShortcut: (scene: SceneShortcut) => void
  /** The shortcut that started the app, unchecked; nothing when it was started otherwise. */
  getSceneShortcutData: () => Promise<unknown>
  onSceneShortcut: (listener: (data: unknown) => void) => () => void
}

export interface SceneShortcut {
  sceneId: number
  sceneName: string
  unitId: number
}
