import { useOneAtATime } from '@habitra/hooks'
import { useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import type { RefObject } from 'react'
import { closeScreen, type PreventBackHandle } from '../../components/Dialogs'
import { useScene, type SceneDraft } from '../../components/Scenes'
import { getDashboardSceneWidget } from '../../hooks/dashboardWidgets'
import {
  getScenesByUnitQueryKey,
  useCreateSceneMutation,
  useDeleteSceneMutation,
  usePatchSceneMutation,
} from '../../hooks/scenes'
import { useEdits } from '../../hooks/useEdits'
import { getUserPreferenceQueryKey, useSetUserPreferences } from '../../hooks/userPreferences'
import { logEvent } from '../../utils/analytics'
import { useErrorBanner, useSuccessBanner } from '../../utils/banners'
import { removeIrrelevantAttributeEffects, type DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { returnTo } from '../../utils/returnTo'
import { objectToDeviceAttributes, type Scene, type SceneBody } from '../../utils/scenes'
import { common } from '../../utils/strings'
import { describeOutcome } from '../../utils/sureWrites'
import { isUnitLeft, useUnitId } from '../../utils/units'
import type { SceneWidget, UserPreferences } from '../../utils/userPreferences'
import { sceneDeleted } from './events'
import { localeStrings } from './strings'
import { useSceneInHome } from './useSceneInHome'

/** Saves and deletes the scene that is being edited. After a success the editor closes, unless it is gone by then. */
export function useSceneRequests(editor: RefObject<PreventBackHandle | null>) {
  const unitId = useUnitId()
  const { scene: draft, opened } = useScene()
  const scene = useSceneInHome()
  const client = useQueryClient()
  const { mutateAsync: create, isPending: isCreating } = useCreateSceneMutation(unitId)
  // Leaving empties the draft, perhaps with a save on its way: `opened` keeps the id.
  const { mutateAsync: patch, isPending: isPatching } = usePatchSceneMutation(unitId, opened.id)
  const { mutateAsync: deleteScene, isPending: isDeleting } = useDeleteSceneMutation(unitId, opened.id)
  const showSuccess = useSuccessBanner()
  const { showError, withdrawError } = useErrorBanner(`scene-editor-${scene.id}`)
  const toEdit = useEdits(toBody(opened))
  const close = useClose(editor)
  const showOnDashboard = useShowOnDashboard(unitId)
  const strings = localeStrings
  const withName = (text: string) => common.localeStrings.formatString(text, scene.name)

  const run = async <Reply>(request: Promise<Reply>, texts: { done: string; failed: string }) => {
    withdrawError()
    try {
      const reply = await request
      showSuccess(texts.done)
      close()
      return reply
    } catch (error) {
      showError(describeOutcome(error, texts.failed))
      // A device that has left the home may be the reason.
      void client.invalidateQueries({ queryKey: getUnitDevicesQueryKey(unitId) })
    }
  }

  const save = useOneAtATime(true, async () => {
    if (!scene.devices.length) {
      showError(strings.scene_one_device_outcome, { dismissBelow: true })
      return
    }
    if (scene.id !== undefined) {
      const texts = { done: withName(strings.scene_updated), failed: withName(strings.could_not_update_scene) }
      // With the devices that the home seems to lack by now: the resident hasn't removed them.
      await run(patch(toEdit(toBody(draft))), texts)
      return
    }
    const texts = { done: strings.scene_created, failed: strings.could_not_create_scene }
    const created = await run(create(toBody(scene)), texts)
    if (created) showOnDashboard(created.id)
  })

  const deleteAndCount = async () => {
    await deleteScene()
    logEvent(sceneDeleted)
  }
  const remove = () =>
    run(deleteAndCount(), { done: withName(strings.scene_deleted), failed: strings.could_not_delete_scene })
  return { isBusy: isCreating || isPatching || isDeleting, save, remove }
}

const toBody = ({ name, icon, color, devices }: SceneDraft): SceneBody => ({
  name,
  icon,
  color,
  device_states: devices.flatMap(({ device, attributes }) => toStates(device.id, attributes)),
})

const toStates = (deviceId: number, attributes: DeviceAttributeValues) =>
  removeIrrelevantAttributeEffects(objectToDeviceAttributes(deviceId, attributes))

function useClose(editor: RefObject<PreventBackHandle | null>) {
  const navigation = useNavigation()
  const unitId = useUnitId()
  const { resetScene, shouldPopOnClose, shouldNavigateBackToDashboard } = useScene()

  const goOn = () => {
    if (shouldPopOnClose) navigation.goBack()
    // The pages below show another home by now.
    else if (isUnitLeft(unitId)) closeScreen(navigation.getParent() ?? navigation)
    else if (shouldNavigateBackToDashboard) navigation.dispatch(returnTo('TabNavigator', dashboard))
    else navigation.dispatch(returnTo('TabNavigator', automations))
  }
  return () =>
    editor.current?.leave(() => {
      resetScene()
      goOn()
    })
}

const dashboard = { screen: 'HomeNavigator', params: { screen: 'Dashboard' } } as const
const automations = {
  screen: 'SmartHomeNavigator',
  params: { screen: 'SmartHome', params: { screen: 'Automations' } },
} as const

/** Puts a new scene first among those chosen for the dashboard. Where none is chosen, the dashboard shows all. */
function useShowOnDashboard(unitId: number | undefined) {
  const client = useQueryClient()
  const { mutate: setPreferences } = useSetUserPreferences()
  return (sceneId: number) => {
    // The layout may have changed since the last drawing: the cache has the newest.
    const preferences = client.getQueryData<UserPreferences>(getUserPreferenceQueryKey(unitId))
    const listed = client.getQueryData<{ records: Scene[] }>(getScenesByUnitQueryKey(unitId, { page: 1 }))?.records
    const isLeft = ({ data }: SceneWidget) => listed?.some(({ id }) => id === data.id) ?? true
    if (!preferences?.dashboard.scenes.some(isLeft)) return
    const scenes = [getDashboardSceneWidget(sceneId), ...preferences.dashboard.scenes]
    setPreferences({
      preferences: { ...preferences, dashboard: { ...preferences.dashboard, scenes } },
      onErrorMessage: localeStrings.failed_update_scene,
    })
  }
}
