import { WebView } from 'react-native-webview'
import { useLinking } from '../../utils/support'
import type { WebPageProps } from './types'

/** A link that asks for a window of its own opens in the phone's browser: in the page there would be no way back. */
export function WebPage({ uri }: WebPageProps) {
  const { openURL } = useLinking('browser')
  return (
    <WebView source={{ uri }} nestedScrollEnabled onOpenWindow={({ nativeEvent }) => openURL(nativeEvent.targetUrl)} />
  )
}
