import { renderHook } from '@testing-library/react-native'
import { UnresolvedValueError, useResolver } from './useResolver'

const render = (value: number | undefined, options?: { fallback: undefined }) =>
  renderHook((props: { value: number | undefined }) => useResolver(props.value, options), { initialProps: { value } })

test('whoever asks gets the value of the moment, or the next one', async () => {
  const { result, rerender } = render(undefined)
  const get = result.current
  const first = get()
  rerender({ value: 0 })
  const known = get()
  rerender({ value: undefined })
  const next = get()
  rerender({ value: 2 })
  expect(await Promise.all([first, known, next])).toEqual([0, 0, 2])
  expect(result.current).toBe(get)
})

test('a screen that goes first leaves nobody waiting', async () => {
  const [failing, withFallback, known] = [render(undefined), render(undefined, { fallback: undefined }), render(3)]
  const results = [failing, withFallback, known].map(({ result, unmount }) => {
    const early = result.current()
    unmount()
    return Promise.allSettled([early, result.current()])
  })
  const reason = new UnresolvedValueError()
  expect((await Promise.all(results)).flat()).toEqual([
    { status: 'rejected', reason },
    { status: 'rejected', reason },
    { status: 'fulfilled', value: undefined },
    { status: 'fulfilled', value: undefined },
    { status: 'fulfilled', value: 3 },
    { status: 'fulfilled', value: 3 },
  ])
  expect(reason.message).toBe('Component unmounted before value was resolved')
  expect(() => UnresolvedValueError.catch(reason)).not.toThrow()
  expect(() => UnresolvedValueError.catch(new TypeError('other'))).toThrow('other')
})
