import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { useKitTexts } from '../kitTexts'

/** What a button shows while it loads. */
export function ButtonSpinner(props: ActivityIndicatorProps) {
  const { loading } = useKitTexts()
  return <ActivityIndicator aria-label={loading} {...props} />
}
