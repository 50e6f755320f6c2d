import { View } from 'react-native'
import { PressableOpacity, touchReach } from '../PressableOpacity'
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
  return (
    <View style={{ flexDirection: 'row', flexShrink: 0, gap: spacing, marginLeft: 'auto' }}>
      {actions.map(({ label, onPress }, index) => (
        <PressableOpacity key={index} role="button" onPress={() => onPress()} style={touchReach(12, spacing / 2)}>
          <Typography variation="semibold.caption.large" style={{ color, textTransform: 'uppercase' }}>
            {label}
          </Typography>
        </PressableOpacity>
      ))}
    </View>
  )
}
