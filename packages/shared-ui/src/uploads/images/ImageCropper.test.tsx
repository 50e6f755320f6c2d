import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ImageCropper } from './ImageCropper'

const onChange = jest.fn()
const crop = () => {
  const { x, y, width, height, aspect } = onChange.mock.lastCall?.[0] ?? {}
  return [x, y, width, height, aspect].map(Math.round)
}

/** A finger that has come so far. */
const touch = (currentPageX: number, currentTimeStamp: number) => ({
  nativeEvent: { touches: [{}] },
  touchHistory: {
    touchBank: [
      {
        ...{ touchActive: true, startPageX: 0, startPageY: 0, startTimeStamp: 0, currentPageX, currentPageY: 0 },
        ...{ currentTimeStamp, previousPageX: 0, previousPageY: 0, previousTimeStamp: 0 },
      },
    ],
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: currentTimeStamp,
  },
})

test('a box begins within its picture, reports where a gesture broken off has led it, and heeds a screen reader', () => {
  const size = { width: 300, height: 150 }
  render(<ImageCropper url="photo" imageMeta={size} aspectRatio={1} onChange={onChange} />, { wrapper: ThemeProvider })
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { x: 0, y: 0, ...size } } })
  expect(crop()).toEqual([0, 0, 50, 100, 1])

  const box = screen.getByRole('slider', { name: 'Crop area' })
  fireEvent(box, 'responderGrant', touch(0, 1))
  fireEvent(box, 'responderMove', touch(90, 2))
  expect(onChange).toHaveBeenCalledTimes(1)
  fireEvent(box, 'responderTerminate', touch(90, 3))
  expect(crop()).toEqual([30, 0, 50, 100, 1])

  fireEvent(box, 'accessibilityAction', { nativeEvent: { actionName: 'ArrowLeft' } })
  fireEvent(box, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } })
  expect(crop()).toEqual([22, 0, 42, 84, 1])
})
