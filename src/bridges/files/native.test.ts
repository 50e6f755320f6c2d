import { Platform } from 'react-native'
import type * as phoneBridge from './index.native'

const mockPhone = { isAllowed: false, downloads: [] as string[] }
jest.mock('react-native-permissions', () => ({ request: async () => (mockPhone.isAllowed = true) }))
jest.mock('react-native-blob-util', () => ({
  fs: { dirs: {}, writeFile: async () => undefined, unlink: async () => undefined },
  MediaCollection: {
    copyToMediaStore: async ({ name }: { name: string }) => {
      if (!mockPhone.isAllowed) throw new Error('File could not be created')
      mockPhone.downloads.push(name)
    },
  },
}))

test('Android 9 keeps a download once the resident has allowed it', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(28)
  const { files } = jest.requireActual<typeof phoneBridge>('./index.native')
  await files.saveText('codes.txt', 'abc')
  expect(mockPhone.downloads).toEqual(['codes.txt'])
})
