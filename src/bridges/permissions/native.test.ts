import type * as phoneBridge from './index.native'

jest.mock('react-native-permissions', () => ({}))

const android = (name: string) => `android.permission.${name}`
const nearby = [android('BLUETOOTH_SCAN'), android('BLUETOOTH_CONNECT')]

test.each([
  ['ios', '17.4', 'ios.permission.PHOTO_LIBRARY', ['ios.permission.BLUETOOTH']],
  ['android', 30, android('READ_EXTERNAL_STORAGE'), [android('ACCESS_FINE_LOCATION')]],
  ['android', 31, android('READ_EXTERNAL_STORAGE'), nearby],
])('on %s %s the photos and Bluetooth have their own names', (OS, Version, photos, bluetooth) => {
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ({ Platform: { OS, Version } }))
    const bridge = jest.requireActual<typeof phoneBridge>('./index.native')
    expect([bridge.photosPermission, bridge.bluetoothPermissions]).toEqual([photos, bluetooth])
  })
})

test('Bluetooth that was allowed on an iPhone while it is off counts as allowed', async () => {
  let answer: Promise<string[]> | undefined
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ({ Platform: { OS: 'ios', Version: '17.4' } }))
    jest.doMock('react-native-permissions', () => ({
      requestMultiple: async () => ({ 'ios.permission.BLUETOOTH': 'unavailable' }),
      check: async () => 'granted',
    }))
    const { permissions, bluetoothPermissions } = jest.requireActual<typeof phoneBridge>('./index.native')
    answer = permissions.requestAll(bluetoothPermissions)
  })
  expect(await answer).toEqual(['granted'])
})
