import type { NotificationPayload } from '../../app/store/atoms/notification'
import { crashReporting } from '../../bridges/crashReporting'
import { toUnitInfo, type UnitListEntry } from '../../utils/units'
import { clearReceivedNotification } from './received'

const FOREIGN_UNIT = "Push notification does not belong to any of the user's units"

/** The unit that a notification belongs to, also when it is the current one. A foreign notification is dropped. */
export function getUnitToSwitchTo(
  currentUnitId: number | undefined,
  units: readonly UnitListEntry[],
  notification: NotificationPayload | null | undefined,
) {
  if (!notification) return null
  const unit = units.find(({ id }) => String(id) === String(notification.unit_id))
  if (unit) return toUnitInfo(unit)
  crashReporting.captureMessage(FOREIGN_UNIT, { currentUnitId, unitId: notification.unit_id })
  console.warn('[notifications]', FOREIGN_UNIT)
  clearReceivedNotification('Unexpected unit_id')
  return null
}
