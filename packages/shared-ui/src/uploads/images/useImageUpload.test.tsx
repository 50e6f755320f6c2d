/*
 * Drives useImageUpload through a small field that holds its images in state, with the phone's
 * picker mocked and axios answered by a local adapter. A test picks photos, then ends or fails
 * each upload by hand, and so decides in which order they finish. It reads two lists along the
 * way: `pending` is what the dialog edits, `held` is what the field has been given. The real
 * pickImages stands between the mocks and the hook, so its options and errors are tested along
 * with it.
 */
import { act, renderHook } from '@testing-library/react-native'
import axios, { type InternalAxiosRequestConfig } from 'axios'
import { useState, type PropsWithChildren } from 'react'
import { UploadcareProvider, type UploadImageItem } from '..'
import type { ImagePicker, PickedImages } from '../../Platform'
import { pickImages } from './pickImages'
import { useImageUpload, type ImageUploadOptions } from './useImageUpload'

const launchCamera = jest.fn<Promise<PickedImages>, Parameters<ImagePicker['launchCamera']>>()
const launchImageLibrary = jest.fn<Promise<PickedImages>, Parameters<ImagePicker['launchImageLibrary']>>()
const picker = { launchCamera, launchImageLibrary }

/** Uploads that are on their way, in the order of their start: each ends when it is told to. */
let uploads: { end: () => void; fail: () => void }[] = []
async function serve(config: InternalAxiosRequestConfig) {
  const answer = { config, status: 200, statusText: '', headers: {} }
  const size = { width: 400, height: 200 }
  // Requests for an image's data are answered at once, with its size. Only the uploads wait.
  if (config.method === 'get') return { ...answer, data: { ...config.params, image_info: size } }
  // Numbered at the start, not at the end: the third upload is photo3 even if it finishes first.
  const id = uploads.length + 1
  await new Promise<void>((end, fail) => uploads.push({ end, fail: () => fail(new Error('offline')) }))
  return { ...answer, data: { file: `photo${id}` } }
}

const { adapter } = axios.defaults
beforeEach(() => {
  uploads = []
  // Clears calls as well as answers, so `mock.calls[0]` is the first call of the current test.
  jest.resetAllMocks()
  axios.defaults.adapter = serve
})
afterAll(() => {
  axios.defaults.adapter = adapter
})

const sink = { id: 'sink', url: 'sink' }
const wrapper = ({ children }: PropsWithChildren) => <UploadcareProvider publicKey="key">{children}</UploadcareProvider>

function show(options: Partial<ImageUploadOptions> = {}) {
  const useField = () => {
    // Given images only seed this state. The hook is handed the state itself, since `images`
    // follows the spread options, and an applied change therefore comes back to it as in a real
    // field.
    const [images, setImages] = useState<UploadImageItem[]>(options.images ?? [sink])
    const upload = useImageUpload({
      ...{ maxSize: 1, multiple: true, capture: 'environment', aspectRatio: 1 },
      onNativeSelect: (selection) => pickImages(picker, selection),
      ...options,
      images,
      onFilesChange: setImages,
    })
    return { ...upload, images }
  }
  const { result } = renderHook(useField, { wrapper })
  /** "…" is on its way. */
  const name = ({ url }: UploadImageItem) => url.split('/').filter(Boolean).at(-1) ?? '…'
  return {
    // A function, because result.current is replaced by each render and a stored copy would go
    // stale.
    field: () => result.current,
    pick: (picked: PickedImages, source?: 'library' | 'camera') => {
      for (const launch of [launchCamera, launchImageLibrary]) launch.mockResolvedValue(picked)
      // The promise is dropped, not awaited: the uploads stay open until `end` is called, and
      // waiting for them here could block the test.
      return act(async () => void result.current.onSelectImage(source))
    },
    // Counts from 0 while the photos' names count from 1, so end(2) finishes photo3.
    end: (index: number, how: 'end' | 'fail' = 'end') => act(async () => uploads[index]?.[how]()),
    pending: () => result.current.pendingImages.map(name),
    held: () => result.current.images.map(name),
  }
}

/**
 * Lies exactly on the limit: a maxSize of 1 lets 1024 bytes through, and 1025 are refused further
 * down.
 */
const photo = { uri: 'file:///1.jpg', type: 'image/jpeg', fileName: '1.jpg', fileSize: 1024 }
const failed = 'Something went wrong. Please try again'

test('several photos from a phone join what is edited, and the field gets them when they are applied', async () => {
  const { field, pick, end, pending, held } = show()
  await pick({ assets: [photo, photo] })
  expect(launchImageLibrary.mock.calls[0]?.[0]).toMatchObject({ selectionLimit: undefined, quality: 1 })
  expect(pending()).toEqual(['sink', '…', '…'])
  act(() => field().onRemovePendingFile(sink))
  await pick({ assets: [photo] }, 'camera')
  expect(launchCamera.mock.calls[0]?.[0]).toMatchObject({ cameraType: 'back' })

  // The last upload ends first, so each image has to find its own placeholder by id and not by the
  // order of arrival.
  await end(2)
  // A row that is dropped may still know an image by what stood for it.
  const [first, second, third] = field().pendingImages
  await end(0)
  await end(1)
  expect(field().status).toBe('idle')
  // `first` and `second` were read before their uploads ended. The finished images must still come
  // out, as the reducer takes nothing but the order of ids from this list.
  act(() => field().onOrderChange([third, first, second].filter((image) => image !== undefined)))
  expect(pending()).toEqual(['photo3', 'photo1', 'photo2'])
  // A square cut from 400 by 200 is 200 by 200, which is 50% of the width and all of the height.
  expect(field().pendingImages[0]).toMatchObject({
    crop: { width: 50, height: 100 },
    meta: { width: 400, height: 200 },
  })

  // Removing, adding and sorting have so far touched only the dialog's list.
  expect(held()).toEqual(['sink'])
  act(() => field().onApplyChanges(field().pendingImages))
  expect(held()).toEqual(['photo3', 'photo1', 'photo2'])
  expect(field().visible).toBe(false)
})

test('leaving the picker says nothing, one that fails does, and the next try works', async () => {
  const { field, pick, pending } = show()
  await pick({ didCancel: true })
  expect(field()).toMatchObject({ visible: false, error: undefined })
  await pick({ errorCode: 'others' })
  // The picker's code does not reach the resident, who sees the general text. The dialog stays
  // shut, as there is nothing to edit.
  expect(field()).toMatchObject({ visible: false, status: 'error', error: failed })
  await pick({ assets: [photo] })
  // The old error goes as soon as the placeholder joins, before the upload has ended.
  expect(field().error).toBeUndefined()
  expect(pending()).toEqual(['sink', '…'])
})

test.each([
  ['no picture', {}, [{ ...photo, type: 'video/mp4' }], 'Invalid file type. Please try again'],
  ['too large', {}, [photo, { ...photo, fileSize: 1025 }], 'Image is too large. Max size is 0.0009765625 MB'],
  ['one too many', { multiple: false }, [photo], "You've reached the maximum amount of images"],
  ['two for one', { multiple: false, images: [] }, [photo, photo], "You've reached the maximum amount of images"],
])('what a phone picks is looked at, too: %s', async (_why, options, assets, error) => {
  const { field, pick } = show(options)
  await pick({ assets })
  expect(field()).toMatchObject({ visible: false, error })
  // One bad photo refuses the whole pick: in the too large case the first photo is fine and is not
  // uploaded either.
  expect(uploads).toHaveLength(0)
})

test('a field for one image takes another in the place of the one that was removed', async () => {
  const { field, pick, end, pending } = show({ multiple: false })
  act(() => field().onOpen())
  // The place is free in the dialog's list only. The field still holds its image, so the limit has
  // to be measured against what is being edited.
  act(() => field().onRemovePendingFile(sink))
  await pick({ assets: [photo] })
  expect(launchImageLibrary.mock.calls[0]?.[0]).toMatchObject({ selectionLimit: 1 })
  await end(0)
  expect(pending()).toEqual(['photo1'])
})

test('a failed upload takes only itself away, and nobody hears of one whose dialog was closed', async () => {
  const { field, pick, end, pending } = show()
  await pick({ assets: [photo] })
  await pick({ assets: [photo] })
  await end(0, 'fail')
  expect(pending()).toEqual(['sink', '…'])
  // The failure is shown while the second upload still runs, so error and status are independent
  // here.
  expect(field()).toMatchObject({ status: 'uploading', error: failed })
  act(() => field().onCloseDialog())
  // Closing has cleared the first error. The reducer ignores an upload that ends after that, so
  // this failure sets no new one.
  await end(1, 'fail')
  expect(field()).toMatchObject({ status: 'idle', error: undefined })
  // Opening starts again from what the field holds, so no placeholder of the abandoned upload is
  // left.
  act(() => field().onOpen())
  expect(pending()).toEqual(['sink'])
})
