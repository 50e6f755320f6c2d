export { Pressable } from './Pressable'
export { PressableOpacity } from './PressableOpacity'
export { getRingRoom, touchReach } from './touchReach'
