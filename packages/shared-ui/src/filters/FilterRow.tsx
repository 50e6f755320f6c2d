import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

export const FilterRow = ({ children }: PropsWithChildren) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>{children}</View>
)
