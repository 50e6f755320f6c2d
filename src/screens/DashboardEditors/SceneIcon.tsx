/*
 * Draws a scene's symbol, 16 in size, in the middle of a rounded tile of 24 in the scene's colour,
 * which leaves 4 on each side.
 */
import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { SceneIcon as SceneSymbol } from '../../components/Scenes'

interface SceneIconProps {
  icon: string
  /** Of the tile. */
  iconColor: string
  /** Of the symbol on it. */
  color: string
}

export function SceneIcon({ icon, iconColor, color }: SceneIconProps) {
  const { rounding } = useTheme()
  const tile = { width: 24, height: 24, borderRadius: rounding.md, backgroundColor: iconColor }
  return (
    <View style={[tile, { alignItems: 'center', justifyContent: 'center' }]}>
      <SceneSymbol name={icon} size={16} color={color} />
    </View>
  )
}
