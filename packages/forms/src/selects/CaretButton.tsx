import { CaretUpDown } from '@habitra/icons'
import { PressableOpacity, touchReach } from '@habitra/shared-ui'
import { useSelectTexts } from './strings'

/** For fingers and mice: keyboard and screen reader open the list by the field itself. */
export function CaretButton({ color, onPress }: { color: string; onPress: () => void }) {
  const { toggleMenu } = useSelectTexts()
  return (
    <PressableOpacity
      accessible={false}
      tabIndex={-1}
      role="button"
      aria-label={toggleMenu}
      onPress={onPress}
      style={touchReach(10, 4)}
    >
      <CaretUpDown size={24} color={color} />
    </PressableOpacity>
  )
}
