import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

/** What every sketch stands in. */
export function Frame({ children }: PropsWithChildren) {
  return <View style={{ flex: 1 }}>{children}</View>
}
