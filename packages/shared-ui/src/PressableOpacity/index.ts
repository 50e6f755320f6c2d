export { PressableOpacity } from './PressableOpacity'
export { ringRoom, touchReach } from './touchReach'
