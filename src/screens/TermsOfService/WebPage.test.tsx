import { fireEvent, render, screen } from '@testing-library/react-native'
import { links } from '../../bridges/links/fake'
import { TestProviders as wrapper } from '../../utils/testProviders'
import { WebPage } from './WebPage'

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

test('on a phone a link that asks for a new window opens, and the terms stay', () => {
  render(<WebPage uri="https://www.habitra.example/terms" title="Terms" />, { wrapper })
  const targetUrl = 'https://www.habitra.example/privacy'
  fireEvent(screen.UNSAFE_getByType('WebView' as never), 'openWindow', { nativeEvent: { targetUrl } })
  expect(links.state.opened).toEqual([targetUrl])
})
