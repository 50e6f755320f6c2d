import { getUnitDevicesQueryKey } from '../../utils/devices'
import { api } from '../../utils/http'
import { hubQueryKey } from '../../utils/hubs'
import { client } from '../../utils/queryClient'
import { watchDoors } from './watchDoors'

test('a door that does not answer its scene is named, and its hub looked at, which may be offline', async () => {
  const door = { id: 7, type: 'entry_control', attributes: [{ name: 'locked', last_read_state: 'false' }] }
  await client.fetchQuery({ queryKey: getUnitDevicesQueryKey(1), queryFn: () => [door] })
  client.setQueryData(hubQueryKey, { online: true })
  jest.useFakeTimers()

  const state = { device_id: 7, device_name: 'Front Door', device_type: door.type }
  const device_states = [{ ...state, attribute: 'locked', target_state: 'true' }]
  const onTrouble = jest.fn()
  watchDoors({ id: 1, name: '', icon: '', color: '', device_states })(onTrouble)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(onTrouble.mock.calls).toEqual([['Front Door', 'silent']])
  expect(client.getQueryState(hubQueryKey)?.isInvalidated).toBe(true)
})

test.each([
  ['does not move', [{ name: 'locked', state: 'false' }], [['Front Door', 'silent']]],
  ['locks', [{ name: 'locked', state: 'true' }], []],
])('a door of another unit that %s is read before and after', async (_what, attributes, told) => {
  const door = { id: 8, type: 'entry_control' }
  const before = { records: [{ ...door, attributes: [{ name: 'locked', state: 'false' }] }] }
  jest
    .spyOn(api, 'get')
    .mockResolvedValueOnce(before)
    .mockResolvedValueOnce({ records: [{ ...door, attributes }] })
  jest.useFakeTimers()

  const state = { device_id: 8, device_name: 'Front Door', device_type: door.type }
  const device_states = [{ ...state, attribute: 'locked', target_state: 'true' }]
  const onTrouble = jest.fn()
  watchDoors({ id: 1, name: '', icon: '', color: '', device_states }, 2)(onTrouble)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(onTrouble.mock.calls).toEqual(told)
})
