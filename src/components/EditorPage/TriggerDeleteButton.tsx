import { Button, useTheme } from '@habitra/native-ui'
import { View, type StyleProp, type ViewStyle } from 'react-native'

interface TriggerDeleteButtonProps {
  title: string
  disabled?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Removes what the page edits. */
export function TriggerDeleteButton({ title, disabled, onPress, style }: TriggerDeleteButtonProps) {
  const { rounding, spacing } = useTheme()
  return (
    <View style={style}>
      <Button
        color="destructive"
        size="small"
        disabled={disabled}
        onPress={onPress}
        style={{ margin: spacing.md, borderRadius: rounding.lg }}
      >
        {title}
      </Button>
    </View>
  )
}
