import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useRepeatedReads } from './useRepeatedReads'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } })
const Wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
)

test('a read that was given up is begun again until it succeeds, others are left alone', async () => {
  const readHub = jest.fn().mockRejectedValueOnce(new Error('500')).mockRejectedValueOnce(new Error('500'))
  readHub.mockResolvedValue({ online: true })
  const readUnit = jest.fn().mockResolvedValue({ id: 204 })
  const { result } = renderHook(
    () => {
      useRepeatedReads()
      useQuery({ queryKey: ['unit'], queryFn: readUnit })
      return useQuery({ queryKey: ['hub'], queryFn: readHub }).data
    },
    { wrapper: Wrapper },
  )
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(result.current).toEqual({ online: true })
  expect([readHub.mock.calls.length, readUnit.mock.calls.length]).toEqual([3, 1])
})
