import type { ImagePicker } from '@habitra/native-ui'

let mockIsAllowed = false
const mockPhoto = { uri: 'file:///1.jpg', width: 4, height: 3, mimeType: 'image/jpeg' }
jest.mock('expo-image-manipulator', () => ({}))
jest.mock('expo-image-picker', () => ({
  CameraType: { front: 'front', back: 'back' },
  requestCameraPermissionsAsync: async () => {
    mockIsAllowed = true
  },
  launchCameraAsync: async () => {
    if (!mockIsAllowed) throw new Error('Missing camera permission')
    return { canceled: false, assets: [mockPhoto] }
  },
}))

const { imagePicker } = jest.requireActual<{ imagePicker: ImagePicker }>('./index')

test('who takes a first photo is asked for the camera', async () => {
  const { errorMessage, assets } = await imagePicker.launchCamera({ mediaType: 'photo' })
  expect(errorMessage).toBeUndefined()
  expect(assets).toMatchObject([{ uri: mockPhoto.uri, type: 'image/jpeg' }])
})
