import { useHubQuery } from '../../hooks/hubs'
import { logEvent } from '../../utils/analytics'
import { findKind } from '../../utils/troubleshooting'
import { useUnitInfo } from '../../utils/units'
import {
  troubleshootingNoRebootEvent,
  troubleshootingNoResyncEvent,
  troubleshootingYesRebootEvent,
  troubleshootingYesResyncEvent,
} from './events'
import { getBoxSyncedHubName } from './names'
import { useTroubleshooting } from './Troubleshoot'
import { useTroubleshootRoute } from './useTroubleshootRoute'

/** Only these can have the connection to their devices reset. */
const syncableHubs = ['tavrolet', 'tavro', 'meldor']

/**
 * What follows once the hub was rebooted or its connections were reset: the device works, or the next remedy has its turn,
 * each of them once.
 */
export function useAnswersAfterReboot() {
  const { params, goTo, goToSupport } = useTroubleshootRoute()
  const { data: unit } = useUnitInfo()
  const { data: hub } = useHubQuery(unit?.hubId)
  const { boxSync, setManualTest } = useTroubleshooting()

  const count = (
    answer: 'yes' | 'no',
    afterResync: typeof troubleshootingYesResyncEvent,
    afterReboot: typeof troubleshootingYesRebootEvent,
  ) => {
    const kind = findKind(params.type, params.attributes, `Failed to log ${answer} after reboot for type`)
    if (kind) logEvent(boxSync ? afterResync(getBoxSyncedHubName(hub?.model)) : afterReboot(kind))
  }
  return {
    onYes: () => {
      goTo('TroubleshootHubSuccess')
      setManualTest(true)
      count('yes', troubleshootingYesResyncEvent, troubleshootingYesRebootEvent)
    },
    onNo: () => {
      if (!boxSync && hub?.online === true && syncableHubs.includes(hub.model)) goTo('TroubleshootHubBoxSync')
      else goToSupport()
      setManualTest(false)
      count('no', troubleshootingNoResyncEvent, troubleshootingNoRebootEvent)
    },
  }
}
