import { ERROR_MESSAGE, getOutcomeDescription, getTriggerDescription } from '../../components/Automation'
import { useAutomations } from '../../hooks/automations'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useScenesByUnitQuery } from '../../hooks/scenes'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import type { AutomationRecord, OutcomeKind } from '../../utils/automations'
import type { Scene } from '../../utils/scenes'
import { localeStrings } from './strings'

/** An automation with what its card says of it. */
export interface AutomationEntry {
  id: number
  automation: AutomationRecord
  /** The one that it plays. */
  scene: Scene | undefined
  title: string
  subtitle: string
}

/** The unit's automations; what their cards say changes with the names of devices and scenes. */
export function useAutomationEntries() {
  const automations = useAutomations()
  const { data: devices = [] } = useUnitDevicesQuery()
  const { data: scenes } = useScenesByUnitQuery({ page: 1 })
  const temperatureScale = useTemperatureScale()

  const toEntry = (automation: AutomationRecord): AutomationEntry => {
    const [cause] = automation.device_attribute_causes
    const triggerDevice = devices.find(({ id }) => id === cause?.device_id)
    const scene = scenes?.records.find(({ id }) => id === automation.scene_effects[0]?.scene_id)
    const play = scene && localeStrings.formatString(localeStrings.play_scene, scene.name)
    const trigger = triggerDevice && getTriggerDescription({ cause, device: triggerDevice, temperatureScale })
    const outcomes = devices
      .map((device) => {
        const effects = automation.device_attribute_effects.filter(({ device_id }) => device_id === device.id)
        return getOutcomeDescription({ device, effects, temperatureScale })
      })
      .filter((text) => text && text !== ERROR_MESSAGE)
    const told: Record<OutcomeKind, string | undefined> = {
      scene_effects: play,
      device_attribute_effects: outcomes.join(', '),
    }
    return {
      id: automation.id,
      automation,
      scene,
      title: play ?? automation.name,
      subtitle: [trigger, Object.values(told).find(Boolean)].filter(Boolean).join(' → '),
    }
  }
  return { ...automations, entries: automations.data?.map(toEntry) }
}
