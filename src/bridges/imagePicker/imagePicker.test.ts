import type { ImagePicker } from '@habitra/native-ui'

let mockIsAllowed = false
/** The photos that were turned into text, by their width. */
const mockTexts: (number | undefined)[] = []
const mockPhoto = { uri: 'file:///1.jpg', width: 4000, height: 3000, mimeType: 'image/jpeg' }
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => {
      let width: number | undefined
      const saveAsync = async ({ base64 }: { base64?: boolean }) => {
        if (base64) mockTexts.push(width)
        return { uri: 'file:///2.jpg' }
      }
      return { resize: (size: { width: number }) => (width = size.width), renderAsync: async () => ({ saveAsync }) }
    },
  },
}))
jest.mock('expo-image-picker', () => ({
  CameraType: { front: 'front', back: 'back' },
  requestCameraPermissionsAsync: async () => {
    mockIsAllowed = true
  },
  launchCameraAsync: async ({ base64 }: { base64?: boolean }) => {
    if (!mockIsAllowed) throw new Error('Missing camera permission')
    if (base64) mockTexts.push(mockPhoto.width)
    return { canceled: false, assets: [mockPhoto] }
  },
}))

const { imagePicker } = jest.requireActual<{ imagePicker: ImagePicker }>('./index')

test('who takes a first photo is asked for the camera', async () => {
  const { errorMessage, assets } = await imagePicker.launchCamera({ mediaType: 'photo' })
  expect(errorMessage).toBeUndefined()
  expect(assets).toMatchObject([{ uri: mockPhoto.uri, type: 'image/jpeg' }])
})

test('a photo that is made smaller is turned into text after that alone: the whole one could be too much for the phone', async () => {
  await imagePicker.launchCamera({ mediaType: 'photo', maxWidth: 1000, quality: 0.3, includeBase64: true })
  expect(mockTexts).toEqual([1000])
})
