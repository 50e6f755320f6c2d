import Animated from 'react-native-web/dist/exports/Animated'
import FlatList from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList'

/** For libraries of later screens that draw such a list: the toolkit's own is left out of the first script. */
export default { ...Animated, FlatList }
