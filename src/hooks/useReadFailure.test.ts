import { renderHook } from '@testing-library/react-native'
import { useReadFailure } from './useReadFailure'

test('a message that is no longer true goes, also when the view that has told it went before', () => {
  const failure = new Error('503')
  const withdraw = jest.fn()
  const tell = jest.fn(() => withdraw)
  const useFailure = ({ error }: { error: Error | null }) => useReadFailure(error, tell)
  const render = () => renderHook(useFailure, { initialProps: { error: failure } })
  const [first, second] = [render(), render()]
  expect(tell).toHaveBeenCalledTimes(1)
  first.unmount()
  second.rerender({ error: null })
  expect(withdraw).toHaveBeenCalledTimes(1)
})
