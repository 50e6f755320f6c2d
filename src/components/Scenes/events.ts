import { logEvent, type AnalyticsEvent } from '../../utils/analytics'

export const dashboardPlaySceneEventData: AnalyticsEvent = {
  name: 'dashboard_play_scene_pressed',
  description: 'Resident clicked play scene from dashboard',
  uiElement: 'Scene widget on dashboard',
}

const onWidgetMenu = (name: string, what: string): AnalyticsEvent => ({
  name,
  description: `Resident clicked ${what} on widget kebab menu`,
  uiElement: 'Kebab menu - Scenes widget',
})

export const addASceneEventData = onWidgetMenu('dashboard_create_scene_pressed', 'create scene')
export const manageScenesEventData = onWidgetMenu('manage_scenes_pressed', 'manage scenes')

const disableAwayMode = (name: string, source: string) => () =>
  logEvent({ name, description: `User disabled Thermostat from ${source}`, uiElement: 'DisableAwayModeDialog' })

export const logSceneEvent = disableAwayMode('away_scene_disable', 'Scene')
export const logThermostatEvent = disableAwayMode('away_thermostat_disable', 'Thermostat')
