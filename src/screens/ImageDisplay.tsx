import { usePressEsc } from '@habitra/hooks'
import { Close } from '@habitra/icons'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { Pressable, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { RouteParams } from '../components/navigation'
import { PinchableImage } from '../components/PinchableImage'
import { a11y } from '../utils/strings'

/** One photo over the whole screen. */
export function ImageDisplay() {
  const { sourceUrl } = useRoute<RouteProp<RouteParams, 'ImageDisplay'>>().params
  const { goBack, isFocused } = useNavigation()
  const { top } = useSafeAreaInsets()
  const close = () => {
    if (isFocused()) goBack()
  }
  usePressEsc(true, close)
  return (
    <View style={{ flex: 1, backgroundColor: 'black' }}>
      <PinchableImage source={{ uri: sourceUrl }} />
      <Pressable
        role="button"
        aria-label={a11y.localeStrings.go_back_a11y_label}
        hitSlop={32}
        onPress={close}
        // The disc keeps the cross in sight on a light photo.
        style={{
          position: 'absolute',
          top: top + 8,
          right: 8,
          padding: 8,
          borderRadius: 20,
          backgroundColor: '#00000080',
        }}
      >
        <Close size={24} color="white" />
      </Pressable>
    </View>
  )
}
