export type { BroadcastMessageRecord } from './api'
export { useListBroadcastMessagesQuery } from './queries'
