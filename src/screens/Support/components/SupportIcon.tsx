import type { IconComponent } from '@habitra/icons'
import { View } from 'react-native'
import { useColorValues, type ColorValue } from '../useColorValues'

interface IconTileProps {
  Icon: IconComponent
  color: ColorValue
  backgroundColor: ColorValue
  borderRadius: number
}

/** An icon on a ground of its own colour. */
export function IconTile({ Icon, borderRadius, ...values }: IconTileProps) {
  const { color, backgroundColor } = useColorValues(values)
  return (
    <View
      style={{
        width: 48,
        height: 48,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius,
        backgroundColor,
      }}
    >
      <Icon size={32} color={color} />
    </View>
  )
}
