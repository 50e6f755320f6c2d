import { QueryClientProvider, useQuery } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { AxiosError, AxiosHeaders } from 'axios'
import type { PropsWithChildren } from 'react'
import { client } from '../utils/queryClient'
import { useRepeatedReads } from './useRepeatedReads'

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(Math, 'random').mockReturnValue(1)
})
afterEach(() => {
  client.clear()
  jest.restoreAllMocks()
})

const Wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
)

/** The seconds at which the hub is asked for, which answers in the eighth minute. */
async function getTries(error: Error) {
  const start = Date.now()
  const elapsed = () => Math.round((Date.now() - start) / 1000)
  const tries: number[] = []
  const readHub = async () => {
    tries.push(elapsed())
    if (elapsed() < 420) throw error
    return 'online'
  }
  const readUnit = jest.fn(async () => 204)
  const { result, unmount } = renderHook(
    () => {
      useRepeatedReads()
      useQuery({ queryKey: ['unit'], queryFn: readUnit })
      return useQuery({ queryKey: ['hub'], queryFn: readHub }).data
    },
    { wrapper: Wrapper },
  )
  await act(() => jest.advanceTimersByTimeAsync(900_000))
  expect(result.current).toBe('online')
  expect(readUnit).toHaveBeenCalledTimes(1)
  unmount()
  return tries
}

const busy = new AxiosError('503', undefined, undefined, undefined, {
  status: 503,
  headers: { 'retry-after': '300' },
  data: undefined,
  statusText: '',
  config: { headers: new AxiosHeaders() },
})

test.each([
  ['less and less often, once each time', new Error('500'), [0, 1, 3, 7, 15, 30, 50, 90, 170, 290, 410, 530]],
  [
    'when the platform wants it, but not a minute later than without its word',
    busy,
    [0, 1, 3, 7, 15, 80, 140, 220, 300, 420],
  ],
])('a read that was given up is begun again until it succeeds: %s', async (_how, error, tries) => {
  expect(await getTries(error)).toEqual(tries)
})

test('while a read is begun again and again, all others are tried as often as ever', async () => {
  const readHub = jest.fn().mockRejectedValue(new Error('500'))
  const readUnit = jest.fn().mockRejectedValueOnce(new Error('500')).mockResolvedValue(204)
  const { unmount } = renderHook(
    () => {
      useRepeatedReads()
      useQuery({ queryKey: ['hub'], queryFn: readHub })
    },
    { wrapper: Wrapper },
  )
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  const unit = client.fetchQuery({ queryKey: ['unit'], queryFn: readUnit })
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(await unit).toBe(204)
  unmount()
})

test('after an outage all reads are back with the first that succeeds', async () => {
  let isOutage = true
  const read = async () => {
    if (isOutage) throw new Error('500')
    return 'read'
  }
  const { result } = renderHook(
    () => {
      useRepeatedReads()
      const devices = useQuery({ queryKey: ['devices'], queryFn: read, refetchInterval: 10_000 })
      return [devices.data, useQuery({ queryKey: ['unit'], queryFn: read }).data]
    },
    { wrapper: Wrapper },
  )
  await act(() => jest.advanceTimersByTimeAsync(600_000))
  isOutage = false
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(result.current).toEqual(['read', 'read'])
})
