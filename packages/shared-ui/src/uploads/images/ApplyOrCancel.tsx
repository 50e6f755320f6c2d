import { View, type StyleProp, type ViewStyle } from 'react-native'
import { DialogAction } from '../../Dialog'
import { useKitTexts } from '../../kitTexts'
import { useImageTexts } from './strings'

interface ApplyOrCancelProps {
  /** There is nothing yet that could be applied. */
  disabled: boolean
  onApply: () => void
  onCancel: () => void
  style?: StyleProp<ViewStyle>
}

export function ApplyOrCancel({ disabled, onApply, onCancel, style }: ApplyOrCancelProps) {
  const { apply } = useImageTexts()
  const { cancel } = useKitTexts()
  return (
    <View style={[{ gap: 16 }, style]}>
      <DialogAction text={apply} disabled={disabled} onPress={onApply} />
      <DialogAction text={cancel} type="cancel" onPress={onCancel} />
    </View>
  )
}
