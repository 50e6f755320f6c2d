import type { PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'

interface DrawerScrollViewProps {
  gap: number
  /** That of the content when absent, as far as there is room. */
  height?: number
}

/** Else what scrolls would cut off the ring around a control that has the keyboard. */
const RIM = 4

/** The part of a drawer that scrolls. */
export const DrawerScrollView = ({ gap, height, children }: PropsWithChildren<DrawerScrollViewProps>) => (
  <ScrollView
    style={{ flexGrow: 0, height: height && height + 2 * RIM, margin: -RIM }}
    contentContainerStyle={{ gap, padding: RIM }}
  >
    {children}
  </ScrollView>
)
