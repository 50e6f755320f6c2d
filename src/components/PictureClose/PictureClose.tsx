import { usePressEsc } from '@habitra/hooks'
import { Close } from '@habitra/icons'
import { Pressable } from '@habitra/native-ui'
import type { ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import { a11y } from '../../utils/strings'

interface PictureCloseProps {
  size: number
  /** Where it stands, but for its distance from the top. */
  style: ViewStyle
}

/** Leaves a screen that is one picture, as the Escape key does. */
export function PictureClose({ size, style }: PictureCloseProps) {
  const close = useCloseScreen()
  const { top } = useSafeAreaInsets()
  usePressEsc(true, close)
  return (
    <Pressable
      role="button"
      aria-label={a11y.localeStrings.go_back_a11y_label}
      hitSlop={32}
      onPress={close}
      // The disc keeps the cross in sight on a light picture.
      style={{
        position: 'absolute',
        top: top + 8,
        padding: 8,
        borderRadius: size,
        backgroundColor: '#00000080',
        outlineColor: 'white',
        ...style,
      }}
    >
      <Close size={size} color="white" />
    </Pressable>
  )
}
