import { uploadHosts } from '@habitra/utils'
import { act, renderHook } from '@testing-library/react-native'
import axios, { type InternalAxiosRequestConfig } from 'axios'
import { useUploadcare, type PickedAsset } from './useUploadcare'

/** As the phones' forms hand it to the system. */
type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string }

const sent = jest.fn()
/** The id that a file gets is its name. What is called "large" takes longer, what is called "bad" is refused. */
async function serve(config: InternalAxiosRequestConfig) {
  const { method, url, params, data } = config
  const parts: Part[] = data?.getParts()
  sent(url, parts)
  const answer = (reply: unknown) => ({ config, status: 200, statusText: '', headers: {}, data: reply })
  if (method === 'get') {
    const image_info = params.file_id.endsWith('jpg') ? { width: 40, height: 30 } : undefined
    return answer({ file_id: params.file_id, filename: `stored ${params.file_id}`, image_info })
  }
  const file = parts.find(({ fieldName }) => fieldName === 'file')?.name
  if (file?.startsWith('bad')) throw new Error('refused')
  if (file?.startsWith('large')) await new Promise((resolve) => setTimeout(resolve, 20))
  return answer({ file })
}

const { FormData } = globalThis
const { adapter } = axios.defaults
beforeEach(() => {
  sent.mockClear()
  uploadHosts.api = 'https://upload.example'
  axios.defaults.adapter = serve
  globalThis.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default
})
afterAll(() => {
  axios.defaults.adapter = adapter
  globalThis.FormData = FormData
})

const pick = (fileName: string, type?: string): PickedAsset => ({ uri: `file:///${fileName}`, fileName, type })
const show = () => renderHook(() => useUploadcare('key')).result

test('a batch comes back in its own order, with the size of images', async () => {
  const result = show()
  const infos = await act(() => result.current.uploadFiles([pick('large.pdf'), pick('leak.jpg', 'image/jpeg')]))
  expect(infos).toEqual([
    { uuid: 'large.pdf', name: 'stored large.pdf' },
    { uuid: 'leak.jpg', name: 'stored leak.jpg', width: 40, height: 30 },
  ])
})

test('one refused file fails the batch, and nothing more is asked', async () => {
  const result = show()
  const batch = ['a.pdf', 'bad.pdf', 'b.pdf'].map((name) => pick(name))
  await act(() => expect(result.current.uploadFiles(batch)).rejects.toThrow('refused'))
  expect(sent.mock.calls.map(([url]) => url)).toEqual(Array(3).fill('https://upload.example/base/'))
  expect(result.current.uploading).toBe(false)
})

test('a phone hands its files over by their address, with a type also where it knows none', async () => {
  const result = show()
  await act(() => result.current.uploadFiles([pick('lease.pdf')]))
  const type = 'application/octet-stream'
  expect(sent.mock.calls[0][1]).toMatchObject([
    { fieldName: 'UPLOADCARE_PUB_KEY', string: 'key' },
    { fieldName: 'content_type', string: type },
    { fieldName: 'file', uri: 'file:///lease.pdf', name: 'lease.pdf', type },
  ])
})
