import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { useFreshStart } from './useFreshStart'

test.each([
  ['what the platform holds now', () => Promise.resolve('new'), 'new'],
  ['the copy, when the platform does not answer', () => Promise.reject(new Error('Network Error')), 'old'],
  ['the copy after some seconds, when the read never ends', () => new Promise<string>(() => {}), 'old'],
])('an editor shows its copy at once, and begins with %s', async (_what, read, start) => {
  jest.useFakeTimers()
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, staleTime: Infinity } } })
  client.setQueryData(['record'], 'old')
  const { result } = renderHook(() => useFreshStart(useQuery({ queryKey: ['record'], queryFn: read })), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  })
  expect(result.current).toEqual({ record: 'old', isReady: false })
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(result.current).toEqual({ record: start, isReady: true })

  await act(async () => client.setQueryData(['record'], 'changed elsewhere meanwhile'))
  expect(result.current.record).toBe(start)
})
