import { ScreenInFront } from '@habitra/hooks'
import { use, useEffect, useRef, useState } from 'react'
import { BackHandler } from 'react-native'
import { WebView } from 'react-native-webview'
import { pageSchemes, useLinking } from '../../utils/support'
import type { WebPageProps } from './types'

/**
 * A link that asks for a window of its own opens in the phone's browser. From others the phone's own way back leads back to
 * the page: the screen around it may have none.
 */
export function WebPage({ uri }: WebPageProps) {
  const { openURL } = useLinking('browser')
  const { openURL: openApp } = useLinking()
  const leavePage = (url: string) => {
    if (/^(mailto|tel|sms):/i.test(url)) void openApp(url)
  }
  const page = useRef<WebView<object>>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  const isInFront = use(ScreenInFront)
  useEffect(() => {
    if (!canGoBack || !isInFront) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      page.current?.goBack()
      return true
    })
    return () => subscription.remove()
  }, [canGoBack, isInFront])
  return (
    <WebView<object>
      ref={page}
      source={{ uri }}
      nestedScrollEnabled
      allowsBackForwardNavigationGestures
      onNavigationStateChange={(state) => setCanGoBack(state.canGoBack)}
      onOpenWindow={({ nativeEvent: { targetUrl } }) =>
        pageSchemes.test(targetUrl) ? void openURL(targetUrl) : leavePage(targetUrl)
      }
      // What isn't listed the library itself hands to the phone: a page could start any app, and open this one's own links.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        leavePage(url)
        return pageSchemes.test(url) || /^about:/i.test(url)
      }}
    />
  )
}
