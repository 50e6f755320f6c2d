/*
 * Fits the unit's scenes to the same list editor that the widgets use, after both the layout and
 * the scenes have been read. Chosen entries carry an id, and the name, icon and colour are looked
 * up by it among the scenes read. Moves start the trace of a removal, which the editor's stop of
 * the add and remove traces also ends. Saving replaces only the scenes in a copy of the
 * preferences.
 */
import { addScene, moveSceneDown, moveSceneUp, removeScene } from '../../hooks/dashboardWidgets'
import { useFilteredScenes, useGoneScenes, useScenesByUnitQuery } from '../../hooks/scenes'
import { useSetUserPreferences, useUserPreferences } from '../../hooks/userPreferences'
import { logEvent } from '../../utils/analytics'
import { customTraceStart } from '../../utils/customTraces'
import type { Scene } from '../../utils/scenes'
import { a11y } from '../../utils/strings'
import { getDashboardWidgetKey, type SceneWidget } from '../../utils/userPreferences'
import { transformPreferredScenes } from '../Dashboard'
import { manageScenesCanceledEventData, manageScenesSavedEventData } from './events'
import { LayoutPending } from './LayoutPending'
import { ListEditor } from './ListEditor'
import { SceneIcon } from './SceneIcon'
import { localeStrings } from './strings'
import { useIsLayoutReady } from './useIsLayoutReady'

/** Chooses the scenes that can be played from the dashboard. */
export function ManageScenes() {
  const isLayoutReady = useIsLayoutReady()
  const scenes = useScenesByUnitQuery({ page: 1 }, { select: ({ records }) => records })
  // The content takes the scenes as a plain array, so it is mounted only when they are there.
  if (isLayoutReady && scenes.data) return <ManageScenesContent scenes={scenes.data} />
  return <LayoutPending scenes={scenes} />
}

function ManageScenesContent({ scenes }: { scenes: Scene[] }) {
  // Serves only as the fallback for the stored list below.
  const { preferredScenes } = useFilteredScenes(scenes)
  const { data: chosen = [] } = useUserPreferences({ select: ({ dashboard }) => dashboard.scenes })
  const { gone } = useGoneScenes(chosen.map(({ data }) => data.id))
  const save = useSave()
  // Undefined for a chosen scene that isn't among those read, which makes it usable both as a
  // lookup and as a filter.
  const getApiScene = ({ data }: SceneWidget) => scenes.find(({ id }) => id === data.id)
  // Drops only scenes known to be gone; others that can't be read stay. If 4 and 9 are held and
  // just 4 was read, the editor starts with both. If neither was read, the preferred scenes are
  // added behind them, and 4 and 9 keep their places.
  const held = chosen.filter(({ data }) => !gone.includes(data.id))
  const { add_scene_a11y_hint, remove_scene_a11y_hint, formatString } = a11y.localeStrings
  // Used twice: for the button and for the row that offers a scene.
  const getAddLabel = (name: string) => formatString(add_scene_a11y_hint, name)
  return (
    <ListEditor
      // The dashboard shows all scenes while it can show none of the chosen ones.
      stored={held.some(getApiScene) ? held : [...held, ...transformPreferredScenes(preferredScenes)]}
      onlyListed={(entries) => entries.filter(getApiScene)}
      edit={(action, scene, entries) => edits[action]({ scene, scenes: entries })}
      getSections={(isMissing) => [
        { title: localeStrings.my_scenes, entries: transformPreferredScenes(scenes).filter(isMissing) },
      ]}
      getKey={getDashboardWidgetKey}
      describe={(entry) => {
        // The empty object lets this work when no scene has the id.
        const { name = '', icon = '', color = '' } = getApiScene(entry) ?? {}
        return { name, picture: <SceneIcon icon={icon} iconColor={color} color="white" /> }
      }}
      moreTitle={localeStrings.add_scenes}
      titleStyle={{ fontSize: 18 }}
      saveLabel="Save"
      traces={{ add: 'ManageScenes - Add Scene', remove: removal, up: removal, down: removal }}
      getAddLabel={getAddLabel}
      getRemoveLabel={(name) => formatString(remove_scene_a11y_hint, name)}
      getOfferLabel={getAddLabel}
      picturePresses={false}
      onSave={save}
      onCancel={() => logEvent(manageScenesCanceledEventData)}
    />
  )
}

/**
 * Called with the list under the name scenes, where the editor speaks of entries.
 */
const edits = { add: addScene, remove: removeScene, up: moveSceneUp, down: moveSceneDown }

/** Moves are measured under the same name. */
const removal = 'ManageScenes - Remove Scene'

/** The dashboard shows the new choice at once; whether it has been saved is known later. */
function useSave() {
  const { data: preferences } = useUserPreferences()
  const { mutateAsync: setPreferences } = useSetUserPreferences()
  return (scenes: SceneWidget[]) => {
    // Nothing is sent without preferences to merge the scenes into.
    if (!preferences) return
    void customTraceStart('ManageScenes - SavePreferences')
    // The dashboard's widgets go back as they were. Only a successful save is logged; the second
    // handler settles a failed one, as nobody awaits this promise.
    setPreferences({
      preferences: { ...preferences, dashboard: { ...preferences.dashboard, scenes } },
      onSuccessMessage: localeStrings.manage_scenes_saved_successfully,
      onErrorMessage: localeStrings.manage_scenes_error_saving,
    }).then(
      () => logEvent(manageScenesSavedEventData),
      () => undefined, // The mutation has told the resident.
    )
  }
}
