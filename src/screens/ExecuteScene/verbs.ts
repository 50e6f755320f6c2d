import type { TemperatureUnit } from '@habitra/formatters'
import { getOutcomeRules } from '../../utils/deviceOutcomes'
import type { Scene } from '../../utils/scenes'

/** What a scene does: one line for each device, in the order of their ids. */
export function deviceStateAttributesToHumanReadableVerb(states: Scene['device_states'], scale: TemperatureUnit) {
  const ids = [...new Set(states.map(({ device_id }) => device_id))].sort((a, b) => a - b)
  return ids.flatMap((deviceId) => {
    const own = states.filter(({ device_id }) => device_id === deviceId)
    const [first] = own
    if (!first) return []
    const wanted = Object.fromEntries(own.map(({ attribute, target_state }) => [attribute, target_state]))
    return {
      deviceId,
      deviceName: first.device_name,
      verb: getOutcomeRules(first.device_type)?.describeRun(wanted, scale) ?? '',
    }
  })
}
