/*
 * Checks the upload helpers and hooks: size and type checks, addresses, crops, error texts, the
 * public key, entries made from stored addresses and the preparation of an image for cropping. The
 * plain functions are mostly run over tables of input and expected result, the hooks through
 * renderHook. The last group replaces the axios adapter and the clock, so the questions to the
 * upload service can be counted without a network or real waiting.
 */
import { uploadHosts } from '@habitra/utils'
import { act, renderHook } from '@testing-library/react-native'
import axios, { type InternalAxiosRequestConfig } from 'axios'
import { createElement, type PropsWithChildren } from 'react'
import { Image } from 'react-native'
import { getFileMeta, getStoredName, isUploadcareFile } from './addresses'
import { getIsValidFiletype, isAssetTooLarge, isTooLarge } from './checks'
import { buildUploadcareUrl, getInitialImageCrop } from './crop'
import { getErrorMessage } from './texts'
import type { ImageCrop } from './types'
import { UploadcareProvider, useUploadcareConfig } from './UploadcareProvider'
import { useLocalFile } from './useLocalFile'
import { useServerFiles, useServerImages } from './useServerItems'

beforeEach(() => {
  uploadHosts.api = 'https://upload.example'
  // The port is part of the host: the same address without it counts as stored elsewhere.
  uploadHosts.cdn = 'https://cdn.example:4300'
})

test('a size at the limit passes, a byte more doesn’t, and neither does an unknown one stop a phone', () => {
  // 15360 kilobytes are 15,728,640 bytes; that many pass, and 15,728,641 don't.
  const limit = 15360 * 1024
  expect([limit, limit + 1].map((size) => isTooLarge({ size }, 15360))).toEqual([false, true])
  // A phone's asset may come without a size, and then it passes.
  expect([undefined, limit + 1].map((fileSize) => isAssetTooLarge({ uri: '', fileSize }, 15360))).toEqual([false, true])
})

// Extensions are compared with the end of the name, whatever its case and whatever the type says.
// Types and kinds are compared with the file's type alone, so "leak.png" without a type is no
// image. For a phone's file the name is `fileName`; the extension in its uri doesn't count.
test.each([
  ['a kind', ['image/*'], { name: 'leak', type: 'image/png' }, true],
  ['another kind', ['image/*'], { name: 'leak.png', type: 'application/pdf' }, false],
  ['no type at all', ['image/*'], { name: 'leak.png', type: '' }, false],
  ['an extension in capitals', ['.doc', '.pdf'], { name: 'my.lease.PDF', type: 'text/plain' }, true],
  ['a name without extension', ['.pdf'], { name: 'pdf', type: '' }, false],
  ['a type', ['application/pdf'], { name: 'lease', type: 'application/pdf' }, true],
  ['only the extension of a type', ['application/pdf'], { name: 'lease.pdf', type: '' }, false],
  ['a file from a phone', ['.pdf'], { uri: 'file:///1', fileName: 'lease.pdf' }, true],
  ['a file from a phone without a name', ['.pdf'], { uri: 'file:///1.pdf' }, false],
])('the type check knows %s', (_what, accept, file, isValid) => {
  expect(getIsValidFiletype({ files: [file], accept })).toBe(isValid)
})

test.each([
  ['https://cdn.example:4300/1/', true],
  ['https://WWW.cdn.example:4300/1/', true],
  ['https://cdn.example/1/', false],
  ['https://notcdn.example:4300/1/', false],
  ['/1/', false],
])('%s is stored by the upload service: %p', (url, isStored) => expect(isUploadcareFile(url)).toBe(isStored))

// Only the last dot splits off an extension, and a dot in the query doesn't count.
test.each([
  ['https://cdn.example/1/my.lease.pdf', { filename: 'my.lease.pdf', basename: 'my.lease', extension: 'pdf' }],
  ['https://cdn.example/1/lease?page=1.2', { filename: 'lease', basename: 'lease', extension: '' }],
])('the file name is read from %s', (url, meta) => expect(getFileMeta(url)).toEqual(meta))

// An encoded slash belongs to the name, so it must not split the path. An address that ends after
// the id is called by that id, and a stray percent sign, which can't be decoded, leaves the name
// as it is.
test.each([
  ['https://cdn.example/1/contrat%20n%C2%BA%202%2F3.pdf', 'contrat nº 2/3.pdf'],
  ['https://cdn.example/1/', '1'],
  ['https://cdn.example/1/100%.pdf', '100%.pdf'],
])('a list calls %s %s', (url, name) => expect(getStoredName(url)).toBe(name))

test('a crop in percent becomes an address in whole pixels, scaled only when wider than asked', () => {
  // Of 1000 by 800 pixels, 50 percent gives 500x400. The offset is 10 percent of 1000, so 100, and
  // 20.06 percent of 800, so 160.48, rounded to 160.
  const crop: ImageCrop = { unit: '%', x: 10, y: 20.06, width: 50, height: 50 }
  const size = { width: 1000, height: 800 }
  const cropped = 'https://cdn.example/1/-/crop/500x400/100,160/'
  // 500 pixels are more than the 400 asked for, so a resize follows. With a limit of 500 there is
  // none. The slash missing after the address is added.
  expect(buildUploadcareUrl('https://cdn.example/1', crop, size, { maxWidth: 400 })).toBe(`${cropped}-/resize/400x/`)
  expect(buildUploadcareUrl('https://cdn.example/1/', crop, size, { maxWidth: 500 })).toBe(cropped)
})

// The largest area with the ratio is taken, from the top left corner. For 1000 by 500 and ratio 1
// that is 500 by 500, so 50 percent of the width and all of the height. Without a ratio, or with a
// size of 0, the whole image is taken.
test.each([
  [1600, 900, 16 / 9, 100, 100],
  [1000, 500, 1, 50, 100],
  [1000, 1000, 2, 100, 50],
  [1000, 1000, 0.5, 50, 100],
  [1000, 500, undefined, 100, 100],
  [0, 0, 1, 100, 100],
])('an image of %i by %i with the ratio %p is first cropped to %i by %i percent', (...row) => {
  const [width, height, aspectRatio, cropWidth, cropHeight] = row
  const crop = { unit: '%', x: 0, y: 0, width: cropWidth, height: cropHeight }
  expect(getInitialImageCrop({ width, height, aspectRatio })).toEqual(crop)
})

test('the limit is told in megabytes', () => {
  expect(getErrorMessage({ type: 'file', category: 'tooLarge' })).toBe('File is too large. Max size is 15 MB')
  const image = { type: 'image', category: 'tooLarge', maxSize: 10000 } as const
  expect(getErrorMessage(image)).toBe('Image is too large. Max size is 9.765625 MB')
})

test('the key for uploads comes from around the field, else from the build', () => {
  // React logs an error that a hook throws while rendering; the expected one below would fill the
  // output.
  jest.spyOn(console, 'error').mockImplementation()
  const readKey = (options?: object) => renderHook(useUploadcareConfig, options).result.current.publicKey
  // Has to come before the variable is set: with neither a provider nor a key of the build, the
  // hook throws.
  expect(readKey).toThrow('UploadcareProvider')
  process.env.EXPO_PUBLIC_UPLOAD_PUBLIC_KEY = 'of the build'
  expect(readKey()).toBe('of the build')
  const wrapper = ({ children }: PropsWithChildren) => createElement(UploadcareProvider, { publicKey: 'own' }, children)
  expect(readKey({ wrapper })).toBe('own')
  delete process.env.EXPO_PUBLIC_UPLOAD_PUBLIC_KEY
  jest.restoreAllMocks()
})

test('files are made from the stored addresses once, images follow them and keep their ids', () => {
  const view = renderHook(({ urls }: { urls?: string[] }) => [useServerFiles(urls), useServerImages(urls)] as const, {
    initialProps: { urls: ['a', 'b'] },
  })
  // Both hooks return their entries as the first element of an array.
  const ids = () => view.result.current.map(([items]) => items.map(({ id }) => id))
  const [files, [a, b] = []] = ids()
  // Four different ids: a file and an image made from the same address don't share one.
  expect(new Set([...(files ?? []), a, b]).size).toBe(4)
  view.rerender({ urls: ['c', 'b', 'a'] })
  // The files stay those of the first addresses. The images follow the new order: "c" gets a new
  // id, "b" and "a" keep theirs.
  expect(ids()).toEqual([files, [expect.any(String), b, a]])
  view.rerender({ urls: undefined })
  expect(ids()).toEqual([files, []])
})

describe('an image to crop', () => {
  const asked: string[] = []
  let statuses: object[] = []
  // A post gets a token, any other request the next prepared status. When none is left, it fails
  // like a lost connection.
  const serve = async (request: InternalAxiosRequestConfig) => {
    asked.push(`${request.method} ${request.url}`)
    const data = request.method === 'post' ? { token: 't' } : statuses.shift()
    if (!data) throw new Error('Network Error')
    return { config: request, status: 200, statusText: '', headers: {}, data }
  }
  // The `dpi` is there to be dropped: the expected `meta` has width and height alone.
  const success = { status: 'success', file_id: '7', image_info: { width: 40, height: 30, dpi: 72 } }
  const progress = { status: 'progress' }
  const crop = { unit: '%', x: 0, y: 0, width: 50, height: 50 } as const

  beforeEach(() => {
    jest.useFakeTimers()
    // Emptied in place, since `serve` keeps writing to this same array.
    asked.length = 0
    axios.defaults.adapter = serve
  })
  afterEach(() => jest.restoreAllMocks())

  const show = async (url: string, replies: object[] = []) => {
    statuses = replies
    const view = renderHook(() => useLocalFile('key', { id: 'x', url, crop }))
    expect(view.result.current.loading).toBe(true)
    // One millisecond short of the pause between two questions, so the first status has been asked
    // for and a second has not.
    await act(() => jest.advanceTimersByTimeAsync(999))
    return view
  }

  test('is only measured where the upload service has it', async () => {
    jest.spyOn(Image, 'getSize').mockImplementation((_url, onSize) => onSize?.(40, 30) as never)
    const url = 'https://cdn.example:4300/1/'
    const { result } = await show(url)
    // Id, address and crop stay as given; just the size is added.
    const localFile = { id: 'x', url, crop, meta: { width: 40, height: 30 } }
    expect(result.current).toEqual({ localFile, loading: false, failed: false })
    expect(asked).toEqual([])
  })

  test('is copied there from elsewhere, and asked about each second', async () => {
    const { result } = await show('https://elsewhere.example/1.png', [progress, success])
    expect(asked).toEqual(['post https://upload.example/from_url/', 'get https://upload.example/from_url/status/'])
    await act(() => jest.advanceTimersByTimeAsync(1000))
    // The copy is a new entry: its id is the service's file id, and the crop given with the
    // original is gone.
    const localFile = { id: '7', url: 'https://cdn.example:4300/7/', meta: { width: 40, height: 30 } }
    expect(result.current).toEqual({ localFile, loading: false, failed: false })
  })

  // Three ways to the same result: an error status ends the loop, a success without `image_info`
  // throws when its size is read, and an empty list of replies makes the status request itself
  // fail.
  test.each([
    ['the service can’t get it', [{ status: 'error' }]],
    ['it is no image', [{ status: 'success', file_id: '7' }]],
    ['the connection is lost', []],
  ])('says so when %s', async (_why, replies) => {
    const { result } = await show('https://elsewhere.example/1.png', replies)
    expect(result.current).toEqual({ loading: false, failed: true })
    await act(() => jest.advanceTimersByTimeAsync(5000))
    // The post and one question; a failure isn't tried again.
    expect(asked).toHaveLength(2)
  })

  test('is asked about no longer once its view has gone', async () => {
    // Replies are left over on purpose: without the stop, the five seconds would bring more
    // questions.
    const { unmount } = await show('https://elsewhere.example/1.png', [progress, progress, success])
    unmount()
    await act(() => jest.advanceTimersByTimeAsync(5000))
    expect(asked).toHaveLength(2)
  })
})
