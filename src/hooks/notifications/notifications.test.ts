import { push } from '../../bridges/push/fake'
import { resetBridges } from '../../bridges/fakes'
import type { UnitListEntry } from '../../utils/units'
import {
  clearReceivedNotification,
  followNotifications,
  formatData,
  getReceivedNotification,
  getUnitToSwitchTo,
  registerNotificationListener,
} from '.'

beforeAll(() => {
  push.state.launchNotification = { unit_id: '204', event_type: 'launched' }
  followNotifications()
  push.notifications.raise({ event_type: 'for nobody', unit_id: '' })
  push.notifications.raise({ unit_id: '311', event_type: 'received' })
})
beforeEach(() => {
  resetBridges()
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
})

test.each([
  ['texts become numbers', { device_id: '42' }, { device_id: 42 }],
  ['no device stays none', { device_id: null }, { device_id: null }],
  [
    'a person ended the away mode',
    { event_type: 'away_mode_disabled', caused_by: 'Ben', device_id: '42', device_type: 'lock' },
    { caused_by: 'Ben', device_id: null, device_type: null },
  ],
  [
    'a device did',
    { event_type: 'away_mode_disabled', caused_by: 'null', device_id: '42', device_type: 'lock' },
    { caused_by: null, device_id: 42, device_type: 'lock' },
  ],
])('%s', (_why, raw, expected) => {
  const data = formatData({ unit_id: '204', resident_notification_id: '7', room_name: 'door', ...raw })
  expect(data).toMatchObject({ unit_id: 204, resident_notification_id: 7, room_name: 'door', ...expected })
})

test('a notification waits until it is cleared; what arrives during the first read wins', async () => {
  expect(await getReceivedNotification()).toMatchObject({ event_type: 'received' })
  const handler = jest.fn()
  const stop = registerNotificationListener(handler)
  clearReceivedNotification('seen')
  expect(await getReceivedNotification()).toBeNull()
  push.notifications.raise({ unit_id: '204', event_type: 'next' })
  stop()
  push.notifications.raise({ unit_id: '204' })
  expect(handler.mock.calls).toMatchObject([[{ event_type: 'received' }], [{ event_type: 'next' }]])
})

test('a notification names one of the resident’s units, or is dropped', async () => {
  const units = [{ id: 204, hub_id: null }] as UnitListEntry[]
  push.notifications.raise({ unit_id: '204' })
  expect(getUnitToSwitchTo(204, units, await getReceivedNotification())).toEqual({ unitId: 204 })
  push.notifications.raise({ unit_id: '999' })
  expect(getUnitToSwitchTo(204, units, await getReceivedNotification())).toBeNull()
  expect(await getReceivedNotification()).toBeNull()
})
