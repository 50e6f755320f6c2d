import { getRingRoom } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'

interface DrawerScrollViewProps {
  gap: number
  /** That of the content when absent, as far as there is room. */
  height?: number
}

const { inside, outside } = getRingRoom()

/** The part of a drawer that scrolls. */
export const DrawerScrollView = ({ gap, height, children }: PropsWithChildren<DrawerScrollViewProps>) => (
  <ScrollView
    style={{ flexGrow: 0, height: height && height + 2 * inside.padding, ...outside }}
    contentContainerStyle={{ gap, ...inside }}
  >
    {children}
  </ScrollView>
)
