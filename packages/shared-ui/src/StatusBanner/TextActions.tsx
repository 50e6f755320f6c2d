import { View } from 'react-native'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'

export interface TextAction {
  label: string
  onPress: () => void
}

interface TextActionsProps {
  actions: readonly TextAction[]
  color: string
  /** Between neighbours. */
  spacing: number
}

/** Buttons of bare text at the far end of a strip; without room beside its message they stand below it. */
export function TextActions({ actions, color, spacing }: TextActionsProps) {
  // The browser knows no `hitSlop`: padding widens the buttons, and margins take the room back.
  const reach = { paddingVertical: 12, marginVertical: -12, paddingHorizontal: spacing / 2 }
  return (
    <View style={{ flexDirection: 'row', flexShrink: 0, marginLeft: 'auto', marginRight: -spacing / 2 }}>
      {actions.map(({ label, onPress }, index) => (
        <PressableOpacity key={index} role="button" onPress={() => onPress()} style={reach}>
          <Typography variation="semibold.caption.large" style={{ color, textTransform: 'uppercase' }}>
            {label}
          </Typography>
        </PressableOpacity>
      ))}
    </View>
  )
}
