import type { Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

/**
 * Scrolls to the side. A tap on an iPhone's status bar leads to the top of the page only as long as no other list there would
 * take it for itself.
 */
export const SideScroll = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} scrollsToTop={false} {...scrolledBySwipes} {...props} />
)

/** For `GlobalStyles`: a browser scrolls it by a swipe also on a page that swipes turn. */
const scrolledBySwipes: object = { dataSet: { swipe: 'list' } }
