import { FlatList } from 'react-native'
import Animated from 'react-native-reanimated'

/** The list whose scrolling moves the header. `Animated.FlatList` would bring lists along with the sign-in. */
export const AnimatedFlatList = Animated.createAnimatedComponent(FlatList) as typeof Animated.FlatList
