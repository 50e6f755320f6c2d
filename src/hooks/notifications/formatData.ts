import type { NotificationPayload } from '../../app/store/atoms/notification'

type RawData = Record<string, unknown>

/** Null for data that isn't about a unit. */
export const readNotification = (raw: unknown) => (isForUnit(raw) ? formatData(raw) : null)

const isForUnit = (raw: unknown): raw is RawData =>
  typeof raw === 'object' && raw !== null && 'unit_id' in raw && Boolean(raw.unit_id)

/** The phones deliver every value as text. */
export function formatData(raw: RawData): NotificationPayload {
  const data: NotificationPayload = {
    ...raw,
    unit_id: Number(raw.unit_id),
    resident_notification_id: Number(raw.resident_notification_id ?? NaN),
  }
  // When it is known who ended away mode, the device that did it is left out.
  if (data.event_type === 'away_mode_disabled') {
    if (data.caused_by && data.caused_by !== 'null') Object.assign(data, { device_id: null, device_type: null })
    else data.caused_by = null
  }
  return typeof raw.device_id === 'string' && data.device_id ? { ...data, device_id: Number(raw.device_id) } : data
}
