export { PressableOpacity } from './PressableOpacity'
