import { act, renderHook } from '@testing-library/react-native'
import { useStepsIndicator } from './useStepsIndicator'

const steps = [{ label: 'Guest' }, { label: 'Dates' }]
const onPrevious = jest.fn()
const onNext = jest.fn()
const onComplete = jest.fn()
beforeEach(() => jest.resetAllMocks())

const start = () =>
  renderHook((all: typeof steps) => useStepsIndicator({ steps: all, onPrevious, onNext, onComplete }), {
    initialProps: steps,
  })

test('leads to the last step, completes it, and back', async () => {
  const { result } = start()
  const move = async (way: 'onNext' | 'onPrevious') => {
    const outcome = await act(async () => result.current[way]())
    const { activeStep, isComplete, nextLabel, previousDisabled } = result.current
    return [outcome, activeStep, isComplete, nextLabel, previousDisabled]
  }
  expect(await move('onPrevious')).toEqual([undefined, 0, false, 'Next', true])
  expect(await move('onNext')).toEqual([{ isComplete: false }, 1, false, 'Next', false])
  expect(onComplete).not.toHaveBeenCalled()
  expect(await move('onNext')).toEqual([{ isComplete: true }, 1, true, 'Submit', false])
  expect(onComplete).toHaveBeenCalledTimes(1)
  expect(await move('onPrevious')).toEqual([undefined, 0, false, 'Next', true])
  expect(onNext).toHaveBeenLastCalledWith({ activeStep: 1, totalSteps: 2, isLastStep: true })
})

test('a second press while the first waits does nothing; after a failure the step stays and can be tried again', async () => {
  const { result } = start()
  let fail = (_error: Error) => {}
  onNext.mockReturnValueOnce(new Promise((_resolve, reject) => (fail = reject)))
  const first = result.current.onNext()
  expect(await act(() => result.current.onNext())).toEqual({ isComplete: false })
  expect(onNext).toHaveBeenCalledTimes(1)
  fail(new Error('offline'))
  await expect(first).rejects.toThrow('offline')
  expect(result.current.activeStep).toBe(0)
  await act(() => result.current.onNext())
  expect(result.current.activeStep).toBe(1)
})

test('a step that comes on the way is not left out', async () => {
  const { result, rerender } = start()
  rerender([...steps, { label: 'Pets' }])
  await act(() => result.current.onNext())
  await act(() => result.current.onNext())
  expect(result.current).toMatchObject({ activeStep: 2, isComplete: false })
})
