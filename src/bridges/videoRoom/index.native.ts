export { VideoRoom } from './PhoneRoom'
export type { RoomCall } from './types'
