/*
 * Checks that a confirm dialog's button is busy exactly as long as its request runs, and that the
 * outcome reaches whoever called `onConfirm`. The first test holds a request open and ends it by
 * hand through `end`. The second lets a request fail, then sends it again.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useAsyncConfirmDialog } from '.'

const idle = { visible: true, confirmButtonDisabled: false, confirmButtonLoading: false }
const busy = { visible: true, confirmButtonDisabled: true, confirmButtonLoading: true }

test('the button is busy until the request has ended, also behind a dialog that was closed', async () => {
  let end = () => {}
  const { result } = renderHook(() =>
    useAsyncConfirmDialog(true, () => new Promise<void>((resolve) => (end = resolve))),
  )
  act(() => void result.current.onConfirm())
  expect(result.current).toMatchObject(busy)
  // Closing hides the dialog but leaves the request running, so it comes back busy when toggled
  // open.
  act(() => result.current.onClose())
  expect(result.current.visible).toBe(false)
  act(() => result.current.dispatch('onToggle'))
  expect(result.current).toMatchObject(busy)
  await act(async () => end())
  expect(result.current).toMatchObject(idle)
})

test.each([
  ['a request that fails', () => Promise.reject(new Error('offline'))],
  [
    'one that cannot even be sent',
    () => {
      throw new Error('offline')
    },
  ],
])('%s reaches the caller and can be sent again', async (_what, fail) => {
  const request = jest.fn<unknown, []>(fail)
  const { result } = renderHook(() => useAsyncConfirmDialog(true, request))
  // The async wrapper turns an error thrown at once into a rejection, so one check serves both
  // cases.
  await act(() => expect(async () => result.current.onConfirm()).rejects.toThrow('offline'))
  expect(result.current).toMatchObject(idle)
  request.mockImplementation(async () => 'sent')
  await act(() => expect(result.current.onConfirm()).resolves.toBe('sent'))
  expect(result.current).toMatchObject(idle)
})
