import type * as phoneBridge from './index.native'

jest.mock('react-native-permissions', () => ({}))

test.each([
  ['ios', '17.4', 'ios.permission.CAMERA', 'ios.permission.PHOTO_LIBRARY'],
  ['android', 32, 'android.permission.CAMERA', 'android.permission.READ_EXTERNAL_STORAGE'],
  ['android', 33, 'android.permission.CAMERA', 'android.permission.READ_MEDIA_IMAGES'],
])('on %s %s the photos have their own name', (OS, Version, camera, photos) => {
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ({ Platform: { OS, Version } }))
    const bridge = jest.requireActual<typeof phoneBridge>('./index.native')
    expect([bridge.cameraPermission, bridge.photosPermission]).toEqual([camera, photos])
  })
})
