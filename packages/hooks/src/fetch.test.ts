import { act, renderHook } from '@testing-library/react-native'
import { fetchRecordReducer, fetchRecordsReducer } from './fetchReducers'
import { useFetchRecord, useFetchRecords } from './useFetch'

/** Replies that the test gives when it wants to, oldest first. */
function createMethod() {
  const calls: { page: unknown; resolve: (reply: never) => void; reject: (error: Error) => void }[] = []
  const method = ({ params }: { params: Record<string, unknown> }) =>
    new Promise<never>((resolve, reject) => calls.push({ page: params.page, resolve, reject }))
  const reply = (index: number, value: unknown) => act(async () => calls[index]?.resolve(value as never))
  const fail = (index: number) => act(async () => calls[index]?.reject(new Error('offline')))
  return { calls, method, reply, fail }
}

const page = (records: string[], total_pages = 2) => ({ records, total_pages, total_records: 3 })

test('a list grows page by page, and a page that failed is asked for again', async () => {
  const { calls, method, reply, fail } = createMethod()
  const onError = jest.fn()
  const { result } = renderHook(() => useFetchRecords<string>({ method, onError }))
  expect(result.current.showLoader).toBe(true)
  await reply(0, page(['a', 'b']))
  expect(result.current).toMatchObject({ records: ['a', 'b'], curPage: 1, showLoader: false, isLoading: false })

  act(() => result.current.onEndReached())
  act(() => result.current.onEndReached())
  await fail(1)
  expect(result.current).toMatchObject({ records: ['a', 'b'], curPage: 1, isLoading: false, hasLoaded: true })
  expect(onError).toHaveBeenCalledTimes(1)

  act(() => result.current.onEndReached())
  await reply(2, page(['c']))
  act(() => result.current.onEndReached())
  expect(result.current).toMatchObject({ records: ['a', 'b', 'c'], curPage: 2, totalRecords: 3 })
  expect(calls.map((call) => call.page)).toEqual([1, 2, 2])
})

test('the answer to an overtaken request changes nothing', async () => {
  const { method, reply } = createMethod()
  const { result, rerender } = renderHook(
    ({ unit }: { unit: number }) => useFetchRecords<string>({ method, trigger: [unit] }),
    {
      initialProps: { unit: 1 },
    },
  )
  rerender({ unit: 2 })
  await reply(1, page(['new'], 1))
  await reply(0, page(['old'], 1))
  expect(result.current.records).toEqual(['new'])
  act(() => result.current.refresh())
  expect(result.current).toMatchObject({ isRefreshing: true, showLoader: false, records: ['new'] })
  await reply(2, page(['newer'], 1))
  expect(result.current).toMatchObject({ isRefreshing: false, records: ['newer'] })
})

test('a record is read, and read again on demand', async () => {
  const { calls, method, reply, fail } = createMethod()
  const { result } = renderHook(() => useFetchRecord<{ id: number }>({ method }))
  act(() => result.current.refresh())
  expect(calls).toHaveLength(1)
  await reply(0, { id: 1 })
  act(() => result.current.refresh())
  expect(result.current.isRefreshing).toBe(true)
  await fail(1)
  expect(result.current).toMatchObject({ record: { id: 1 }, isLoading: false, isRefreshing: false, hasLoaded: true })
})

test('nothing is read without a source or against the will of the view', () => {
  const { calls, method } = createMethod()
  const { result } = renderHook(() => [
    useFetchRecord({ method, forceDispatchEffect: () => false }),
    useFetchRecords({}),
  ])
  expect(calls).toHaveLength(0)
  expect(result.current.map(({ isLoading }) => isLoading)).toEqual([true, true])
})

test('the reducers refuse actions that they do not know', () => {
  const action = { type: 'NEXT' } as never
  expect(() => fetchRecordReducer({} as never, action)).toThrow('no action type matches')
  expect(() => fetchRecordsReducer({} as never, { type: 'OTHER' } as never)).toThrow('no action type matches')
})
