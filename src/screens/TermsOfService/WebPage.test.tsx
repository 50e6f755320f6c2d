import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Linking } from 'react-native'
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared'
import { resetBridges } from '../../bridges/fakes'
import { links } from '../../bridges/links/fake'
import { TestProviders as wrapper } from '../../utils/testProviders'
import { WebPage } from './WebPage'

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

beforeEach(resetBridges)

const PAGE = 'https://www.habitra.example/privacy'
const ADDRESS = 'mailto:privacy@habitra.example'
const others = [
  'habitra://scenes',
  'intent://scan/#Intent;scheme=zxing;end',
  'javascript:alert(1)',
  'file:///etc/hosts',
]

test('on a phone a link that asks for a new window opens, and the terms stay', () => {
  render(<WebPage uri="https://www.habitra.example/terms" title="Terms" />, { wrapper })
  for (const targetUrl of [PAGE, ADDRESS, ...others])
    fireEvent(screen.UNSAFE_getByType('WebView' as never), 'openWindow', { nativeEvent: { targetUrl } })
  expect(links.state.opened).toEqual([PAGE, ADDRESS])
})

test('a page leads to others and to whom one can write or call, and starts no other app', () => {
  const openAnyApp = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false)
  render(<WebPage uri="https://www.habitra.example/terms" title="Terms" />, { wrapper })
  const { originWhitelist, onShouldStartLoadWithRequest } = screen.UNSAFE_getByType('WebView' as never).props
  const loadRequest = jest.fn()
  const follow = createOnShouldStartLoadWithRequest(loadRequest, originWhitelist, onShouldStartLoadWithRequest)
  const [pages, addresses] = [
    [PAGE, 'about:blank'],
    ['sms:+18005550100', 'tel:+18005550100', ...others],
  ]
  for (const url of [...pages, ...addresses]) follow({ nativeEvent: { url, lockIdentifier: 1 } } as never)
  expect(loadRequest.mock.calls).toEqual([
    ...pages.map((url) => [true, url, 1]),
    ...addresses.map((url) => [false, url, 1]),
  ])
  expect(links.state.opened).toEqual(['sms:+18005550100', 'tel:+18005550100'])
  expect(openAnyApp).not.toHaveBeenCalled()
})

test('from a link that takes the terms’ place an Android phone’s back button leads back to them', () => {
  const page = { goBack: jest.fn() }
  render(<WebPage uri="https://www.habitra.example/terms" title="Terms" />, { wrapper, createNodeMock: () => page })
  const goBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress', {}))
  goBack()
  fireEvent(screen.UNSAFE_getByType('WebView' as never), 'navigationStateChange', { canGoBack: true })
  expect(page.goBack).not.toHaveBeenCalled()
  goBack()
  expect(page.goBack).toHaveBeenCalledTimes(1)
})
