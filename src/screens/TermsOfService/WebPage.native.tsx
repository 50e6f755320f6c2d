import { WebView } from 'react-native-webview'
import type { WebPageProps } from './types'

export const WebPage = ({ uri }: WebPageProps) => <WebView source={{ uri }} nestedScrollEnabled />
