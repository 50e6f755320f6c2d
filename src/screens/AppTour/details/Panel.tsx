import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

const [WIDTH, HEIGHT] = [347, 200]

/** What a picture of the tour is drawn on. Narrow phones show all of it smaller. */
export const Panel = ({ color, children }: PropsWithChildren<{ color?: string }>) => (
  <View
    aria-hidden
    style={{
      width: '100%',
      maxWidth: WIDTH,
      aspectRatio: WIDTH / HEIGHT,
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: color,
    }}
  >
    {children}
  </View>
)
