import { ScreenInFront } from '@habitra/hooks'
import { use, useEffect, useRef, useState } from 'react'
import { BackHandler } from 'react-native'
import { WebView } from 'react-native-webview'
import { useLinking } from '../../utils/support'
import type { WebPageProps } from './types'

/**
 * A link that asks for a window of its own opens in the phone's browser. From others the phone's own way back leads back to
 * the page: the screen around it may have none.
 */
export function WebPage({ uri }: WebPageProps) {
  const { openURL } = useLinking('browser')
  const { openURL: openApp } = useLinking()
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
      onOpenWindow={({ nativeEvent }) => openURL(nativeEvent.targetUrl)}
      originWhitelist={['http://*', 'https://*', 'mailto:*', 'tel:*', 'sms:*']}
      // The library itself opens an address for mail or a call only if it finds an app for it. Android 11 hides them all.
      onShouldStartLoadWithRequest={({ url }) => {
        const isPage = !/^(mailto|tel|sms):/i.test(url)
        if (!isPage) void openApp(url)
        return isPage
      }}
    />
  )
}
