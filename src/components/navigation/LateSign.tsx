import { ActivityIndicator, useKitTexts } from '@habitra/native-ui'
import { View } from 'react-native'
import { useTimedOut } from '../../hooks/useTimedOut'

/** Stands for a screen whose code is long in coming: without it, a slow network shows an empty page. */
export function LateSign() {
  const { loading } = useKitTexts()
  const isLate = useTimedOut(true, 1000)
  return (
    isLate && (
      <View
        accessible
        role="progressbar"
        aria-label={loading}
        style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}
      >
        <ActivityIndicator size={44} />
      </View>
    )
  )
}
