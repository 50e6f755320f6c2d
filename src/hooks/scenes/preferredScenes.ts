import type { Scene } from '../../utils/scenes'
import type { SceneWidget } from '../../utils/userPreferences'
import { useUserPreferences } from '../userPreferences'

/** The unit's scenes, split into those that the dashboard shows and the others. */
export function useFilteredScenes(scenes: Scene[] | undefined) {
  const { data: saved } = useUserPreferences({ select: ({ dashboard }) => dashboard.scenes })
  return {
    preferredScenes: showPreferredScenes(saved, scenes),
    nonPreferredScenes: showNonPreferredScenes(saved, scenes),
  }
}

/** The scenes that the resident has chosen, in their order; all of them while none is chosen, or none of those is left. */
export function showPreferredScenes(saved: SceneWidget[] = [], scenes: Scene[] = []) {
  const chosen = saved.flatMap(({ data }) => scenes.find(({ id }) => id === data.id) ?? [])
  return chosen.length > 0 ? chosen : scenes
}

export function showNonPreferredScenes(saved: SceneWidget[] = [], scenes: Scene[] = []) {
  const preferred = showPreferredScenes(saved, scenes)
  return scenes.filter((scene) => !preferred.includes(scene))
}
