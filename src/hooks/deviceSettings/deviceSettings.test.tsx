/*
 * Checks when a thermostat's possible settings are asked for, and what is kept of an answer that
 * can be read only in part. Requests are counted at the local platform, and the result is read
 * from the hook.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useDeviceConfigurationParametersQuery } from '.'

test.each([
  ['asked for what its settings can be', 2002, 1],
  ['not, when it belongs to another unit', 3104, 0],
])('a thermostat is %s', async (_what, deviceId, requests) => {
  const platform = await enterHome(residents.ana, units.everything)
  renderHook(() => useDeviceConfigurationParametersQuery(deviceId), { wrapper: TestProviders })
  // The hook holds its request back until the device list shows that the device is the unit's, so
  // the list has to be asked for first.
  await waitFor(() => expect(platform.received({ on: 'GET /v3/units/*/devices' })).toHaveLength(1))
  // Gives an unwanted request time to go out; without this, a count of 0 would prove little.
  await settled()
  expect(platform.received({ on: 'GET *resident-device-configuration-parameters' })).toHaveLength(requests)
})

test('a setting with an option that cannot be read is left out', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  const scale = { name: 'temperature_scale', options: [{ key: 'Celsius', value: 0 }] }
  // A single null option costs the whole `display_scale` setting, while the one beside it stays.
  const body = [{ name: 'display_scale', options: [null] }, scale]
  platform.addFault({ on: 'GET *resident-device-configuration-parameters', status: 200, body })
  const { result } = renderHook(() => useDeviceConfigurationParametersQuery(2002), { wrapper: TestProviders })
  await waitFor(() => expect(result.current.data).toEqual([scale]))
})
