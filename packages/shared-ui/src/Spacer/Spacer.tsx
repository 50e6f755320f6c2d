import { View, type DimensionValue } from 'react-native'

interface SpacerProps {
  width?: DimensionValue
  height?: DimensionValue
  grow?: number
  shrink?: number
}

export const Spacer = ({ width, height, grow, shrink }: SpacerProps) => (
  <View style={{ width, height, flexGrow: grow, flexShrink: shrink }} />
)
