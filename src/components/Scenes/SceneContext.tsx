import type { DeviceRecord } from '@habitra/device-kit'
import { useQueryClient } from '@tanstack/react-query'
import { createContext, useContext, useState, type PropsWithChildren } from 'react'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import type { Scene } from '../../utils/scenes'
import type { DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { emptyScene, sceneReducer, type SceneAction, type SceneDraft } from './sceneReducer'

interface Editing {
  scene: SceneDraft
  /**
   * The stored scene that was opened last, without devices that the editor can't show: a save leaves those alone. Stays while a
   * new scene is made.
   */
  opened: SceneDraft
  /** A new scene is made page by page; otherwise each page leads back to where it was opened. */
  isInWizardMode: boolean
  hasUnsavedChanges: boolean
  /** Where the editor leads when it is done: to its opener, to the dashboard, or else to the page of the scenes. */
  shouldPopOnClose: boolean
  shouldNavigateBackToDashboard: boolean
}

const start: Editing = {
  scene: emptyScene,
  opened: emptyScene,
  isInWizardMode: true,
  hasUnsavedChanges: false,
  shouldPopOnClose: false,
  shouldNavigateBackToDashboard: false,
}

export type SceneContextValue = ReturnType<typeof useSceneEditing>

const SceneContext = createContext<SceneContextValue | undefined>(undefined)

/** Holds the one scene that is being made or changed. */
export const SceneContextProvider = ({ children }: PropsWithChildren) => (
  <SceneContext value={useSceneEditing()}>{children}</SceneContext>
)

export function useScene() {
  const value = useContext(SceneContext)
  if (!value) throw new Error('useScene must be used within a SceneContextProvider')
  return value
}

function useSceneEditing() {
  const client = useQueryClient()
  const [editing, setEditing] = useState(start)
  const set = (changes: Partial<Editing>) => setEditing((held) => ({ ...held, ...changes }))
  const change = (action: SceneAction, hasUnsavedChanges = true) =>
    setEditing((held) => ({ ...held, scene: sceneReducer(held.scene, action), hasUnsavedChanges }))
  return {
    ...editing,
    setHasUnsavedChanges: (hasUnsavedChanges: boolean) => set({ hasUnsavedChanges }),
    setName: (name: string) => change({ type: 'SET_NAME', name }),
    setIcon: (icon: string) => change({ type: 'SET_ICON', icon }),
    setColor: (color: string) => change({ type: 'SET_COLOR', color }),
    addDeviceOutcome: (device: DeviceRecord, attributes: DeviceAttributeValues) =>
      change({ type: 'ADD_DEVICE_OUTCOME', device, attributes }),
    removeDeviceOutcome: (deviceId: number) => change({ type: 'REMOVE_DEVICE_OUTCOMES', deviceId }),
    setWizardMode: (isInWizardMode: boolean) => set({ isInWizardMode }),
    resetScene: () => change({ type: 'RESET_SCENE' }, false),
    /**
     * Needs the devices of the scene's unit in the cache: without them a save would lose what the scene sets. The app may
     * have gone on to another unit than the editor.
     */
    setSceneFromApi: (scene: Scene, unitId: number | undefined) => {
      const devices = client.getQueryData<DeviceRecord[]>(getUnitDevicesQueryKey(unitId)) ?? []
      const opened = sceneReducer(emptyScene, { type: 'ADD_SCENE_FROM_API', scene, devices })
      set({ scene: opened, opened, hasUnsavedChanges: false })
    },
    setShouldPopOnClose: (shouldPopOnClose: boolean) => set({ shouldPopOnClose }),
    setShouldNavigateBackToDashboard: (shouldNavigateBackToDashboard: boolean) =>
      set({ shouldNavigateBackToDashboard }),
  }
}
