import { outOfReach } from '@habitra/utils'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

interface StartCoverProps extends PropsWithChildren {
  isReady: boolean
}

/** Shows an editor as it stands, though nothing in it can be changed until it is ready. */
export const StartCover = ({ isReady, children }: StartCoverProps) => (
  <View {...(!isReady && hidden)} style={{ flex: 1, pointerEvents: isReady ? 'auto' : 'none' }}>
    {children}
  </View>
)

/** For the keyboard and for screen readers, who would otherwise press what does nothing yet. */
const hidden = { ...outOfReach, 'aria-hidden': true }
