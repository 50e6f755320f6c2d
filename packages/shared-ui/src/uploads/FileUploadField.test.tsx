/*
 * Runs the field through whole uploads with a fake document picker and an axios adapter that
 * leaves uploads hanging. A test picks documents with `add`, which starts their requests, and then
 * settles them by index with `end`, in whatever order it wants to try. `Field` keeps the files in
 * state as an app would, so `names` reads the list as it is drawn after each change.
 */
import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import axios, { type InternalAxiosRequestConfig } from 'axios'
import { useState } from 'react'
import { NativePlatformProvider, type DocumentPicker, type PickedDocument } from '../Platform'
import { FileUploadField, UploadcareProvider, type FileUploadFieldProps, type UploadFileItem } from '.'

/**
 * Answers are queued for one call at a time by `add` or by the tests themselves.
 */
const pick = jest.fn<Promise<PickedDocument[]>, Parameters<DocumentPicker['pick']>>()
/**
 * The one error that `isErrorWithCode` below recognises, compared by identity. It stands for a
 * resident who closes the picker, so another error counts as a failure.
 */
const left = new Error('left')
const types = { csv: '', doc: '', docx: 'word', pdf: 'pdf', ppt: '', pptx: '', plainText: '', xls: '', xlsx: '' }
const picker: DocumentPicker = { pick, isErrorWithCode: (error) => error === left, errorCodes: {}, types }

/** Uploads that are on their way, in the order of their start: each ends when it is told to. */
let uploads: { end: () => void; fail: () => void }[] = []
async function serve(config: InternalAxiosRequestConfig) {
  const answer = { config, status: 200, statusText: '', headers: {} }
  // A query about a stored file is answered at once and echoes its parameters. The id `stored 1`
  // gets the name `stored 1.pdf`, whatever the picked document was called.
  if (config.method === 'get')
    return { ...answer, data: { ...config.params, filename: `${config.params.file_id}.pdf` } }
  // Taken before the wait, so the number tells the order in which uploads started, even when they
  // end in another.
  const id = uploads.length + 1
  await new Promise<void>((end, fail) => uploads.push({ end, fail: () => fail(new Error('offline')) }))
  return { ...answer, data: { file: `stored ${id}` } }
}

/**
 * Kept before `beforeEach` puts `serve` in its place, so that it can be given back at the end.
 */
const { adapter } = axios.defaults
beforeEach(() => {
  uploads = []
  // A reset also drops answers that were queued but not used, which would otherwise reach the next
  // test.
  pick.mockReset()
  axios.defaults.adapter = serve
})
afterAll(() => {
  axios.defaults.adapter = adapter
})

const onFilesChange = jest.fn()
function Field(props: Partial<FileUploadFieldProps>) {
  const [files, setFiles] = useState<UploadFileItem[]>([
    { id: 'lease', url: 'https://cdn.example/1/', name: 'lease.pdf' },
  ])
  const change = (next: UploadFileItem[]) => {
    onFilesChange(next)
    setFiles(next)
  }
  // `files` and `onFilesChange` come after the spread, so a test's props can't cut the field off
  // from this state.
  return <FileUploadField accept={['.pdf', '.docx']} multiple {...props} files={files} onFilesChange={change} />
}
const show = (props?: Partial<FileUploadFieldProps>) =>
  render(
    <ThemeProvider>
      <NativePlatformProvider components={{}} hooks={{}} modules={{ DocumentPicker: picker }}>
        <UploadcareProvider publicKey="key">
          <Field {...props} />
        </UploadcareProvider>
      </NativePlatformProvider>
    </ThemeProvider>,
  )

const document = (name: string, size?: number): PickedDocument => ({ uri: `file:///${name}`, name, size })
/**
 * The async `act` lets promises that the press has started settle before the test looks at the
 * screen.
 */
const press = (name: string | RegExp) => act(async () => fireEvent.press(screen.getByRole('button', { name })))
const add = (...documents: PickedDocument[]) => {
  pick.mockResolvedValueOnce(documents)
  return press(/^ADD FILE/)
}
const end = (index: number, how: 'end' | 'fail' = 'end') => act(async () => uploads[index]?.[how]())
/**
 * Entries that are still uploading draw no name, so they don't appear here.
 */
const names = () => screen.queryAllByText(/\.pdf$/).map(({ props }) => props.children)
const failed = 'Something went wrong. Please try again'

test('several documents are asked for by their kinds, and come as one batch', async () => {
  show()
  await add(document('a.pdf'), document('b.docx'))
  expect(pick).toHaveBeenCalledWith({ allowMultiSelection: true, type: ['pdf', 'word'] })
  expect(screen.getAllByRole('progressbar', { name: 'Uploading' })).toHaveLength(2)
  // The second upload ends first, yet the list below keeps the order in which the documents were
  // picked.
  await end(1)
  await end(0)
  expect(names()).toEqual(['lease.pdf', 'stored 1.pdf', 'stored 2.pdf'])
})

test('leaving the picker says nothing, a picker that fails does, and the next try works', async () => {
  show()
  pick.mockRejectedValueOnce(left)
  await press(/^ADD FILE/)
  expect(screen.queryByRole('alert')).toBeNull()
  pick.mockRejectedValueOnce(new Error('No room'))
  await press(/^ADD FILE/)
  expect(screen.getByText(failed)).toBeTruthy()
  await add(document('a.pdf'))
  expect(screen.queryByText(failed)).toBeNull()
  await end(0)
  expect(names()).toEqual(['lease.pdf', 'stored 1.pdf'])
})

// Each row breaks one limit, and no request may start. `maxSize` counts kilobytes, so 1 allows
// 1024 bytes and 1025 is one too many. With `multiple` off, the lease that the field already holds
// fills the only place.
test.each([
  ['an unknown kind', {}, document('photo.png'), 'Invalid file type. Please try again'],
  ['too large', { maxSize: 1 }, document('a.pdf', 1025), /^File is too large/],
  ['one too many', { multiple: false }, document('a.pdf'), "You've reached the maximum amount of files"],
])('what a phone picks is looked at, too: %s', async (_why, props, picked, message) => {
  show(props)
  await add(picked)
  expect(screen.getByText(message)).toBeTruthy()
  expect(uploads).toHaveLength(0)
  expect(names()).toEqual(['lease.pdf'])
})

test('uploads that overlap and a removal meanwhile leave each other alone', async () => {
  show()
  await add(document('a.pdf'))
  await add(document('b.pdf'))
  await add(document('c.pdf'))
  await end(2)
  await press('Remove lease.pdf')
  // A string has to match the whole name, so this finds the button of the question and not one
  // like `Remove lease.pdf`.
  await press('Remove')
  await end(1, 'fail')
  await end(0)
  // The first and third uploads stay, the second has failed and the lease is gone. An upload that
  // wrote back the list from its own start would bring the lease back or drop a neighbour.
  expect(names()).toEqual(['stored 1.pdf', 'stored 3.pdf'])
  expect(screen.getByText(failed)).toBeTruthy()
})

test('an upload that ends after its field has gone changes nothing', async () => {
  const { unmount } = show()
  await add(document('a.pdf'))
  unmount()
  // Calls from before the unmount are forgotten, so only one that comes later can fail the test.
  onFilesChange.mockClear()
  await end(0)
  expect(onFilesChange).not.toHaveBeenCalled()
})

test('the question before a removal goes by itself', async () => {
  jest.useFakeTimers()
  show()
  await press('Remove lease.pdf')
  // The question lasts 6500 milliseconds: it is still there one before, and the entry's name is
  // back after the last.
  await act(() => jest.advanceTimersByTimeAsync(6499))
  expect(screen.getByText('Are you sure?')).toBeTruthy()
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(names()).toEqual(['lease.pdf'])
})
