import type { IconComponent } from '@habitra/icons'
import { IconTile } from '../../../components/IconTile'
import { useColorValues, type ColorValue } from '../useColorValues'

interface SupportIconProps {
  Icon: IconComponent
  color: ColorValue
  backgroundColor: ColorValue
  borderRadius: number
}

/** An icon on a ground of its own colour. */
export function SupportIcon({ Icon, borderRadius, ...values }: SupportIconProps) {
  const { color, backgroundColor } = useColorValues(values)
  return (
    <IconTile size={48} backgroundColor={backgroundColor} borderRadius={borderRadius}>
      <Icon size={32} color={color} />
    </IconTile>
  )
}
