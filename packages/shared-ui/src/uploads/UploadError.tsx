/*
 * Shows a failure as a banner that the resident can dismiss. The wrapper's alert role lets screen
 * readers announce it on arrival, and hiding it is up to the caller.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { StatusBanner } from '../StatusBanner'

interface UploadErrorProps {
  message: string
  onDismiss: () => void
  style?: StyleProp<ViewStyle>
}

/** Why something wasn't uploaded. */
export function UploadError({ message, onDismiss, style }: UploadErrorProps) {
  const { dismiss } = useKitTexts()
  return (
    <View role="alert" style={style}>
      <StatusBanner status="error" title={message} actions={[{ label: dismiss, onPress: onDismiss }]} />
    </View>
  )
}
