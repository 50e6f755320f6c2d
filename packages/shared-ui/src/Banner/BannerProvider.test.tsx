import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { BannerProvider, useBanner, type BannerHandle, type BannerOptions } from '.'

const observe = jest.fn()

const Wrapper = ({ children }: PropsWithChildren) => (
  <ThemeProvider>
    <BannerProvider onBanner={observe}>{children}</BannerProvider>
  </ThemeProvider>
)

function renderBanners() {
  const { result } = renderHook(useBanner, { wrapper: Wrapper })
  const add = (options: BannerOptions) => {
    let handle: BannerHandle = 0
    act(() => {
      handle = result.current.add(options)
    })
    return handle
  }
  const clear = (handle?: BannerHandle) => act(() => result.current.clear(handle))
  return { add, clear, banners: result.current }
}

test('a new banner takes the place of the old one, whose own clearing then leaves it alone', () => {
  const { add, clear } = renderBanners()
  const onClose = jest.fn()
  const first = add({ title: 'Saved', onClose })
  add({ title: 'Offline' })
  clear(first)
  expect(screen.queryByText('Saved')).toBeNull()
  expect(screen.getByText('Offline')).toBeTruthy()
  expect(onClose).not.toHaveBeenCalled()
  expect(observe.mock.calls.map(([{ title, active }]) => [title, active])).toEqual([
    ['Saved', true],
    ['Offline', true],
  ])
  clear()
  expect(screen.queryByText('Offline')).toBeNull()
})

test('the close button clears the banner once, also when the banner clears itself', () => {
  const { add, banners } = renderBanners()
  const onClose = jest.fn(() => banners.clear())
  add({ title: 'Saved', onClose })
  fireEvent.press(screen.getByRole('button', { name: 'close' }))
  expect(screen.queryByText('Saved')).toBeNull()
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('a banner may be followed by another when it closes', () => {
  const { add, clear, banners } = renderBanners()
  add({ title: 'Saved', onClose: () => banners.add({ title: 'Undone' }) })
  clear()
  expect(screen.getByText('Undone')).toBeTruthy()
})
