import { act, renderHook } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { useBannerInsets, useFootHeight } from './useBannerInsets'

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 10 }) }))

test('banners stand above the highest of what is at the foot of the window, while it is in sight', () => {
  const { result } = renderHook(useBannerInsets)
  const getBottom = () => result.current.bottom
  const show = (height: number) => renderHook(useFootHeight, { initialProps: height })
  expect(getBottom()).toBe(34)
  const tabs = show(80)
  const button = show(100)
  expect(getBottom()).toBe(112)
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }))
  expect(getBottom()).toBe(322)
  act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}))
  expect(getBottom()).toBe(112)
  act(() => button.unmount())
  expect(getBottom()).toBe(92)
  tabs.rerender(0)
  expect(getBottom()).toBe(34)
})
