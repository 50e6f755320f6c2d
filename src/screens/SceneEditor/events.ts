import type { AnalyticsEvent } from '../../utils/analytics'

export const sceneDeleted: AnalyticsEvent = {
  name: 'scene_page_scene_deleted',
  description: 'User deleted Scene in Scenes page',
  uiElement: 'Delete Scene Button',
}

/** Counts every outcome that is set, also for a scene that was there before. */
export const outcomeSet: AnalyticsEvent = {
  name: 'scene_page_scene_created',
  description: 'User Created Scene in Scenes creation wizard',
  uiElement: 'Create Scene Button',
}
