export {
  getBroadcastMessageActivity,
  getSenderLine,
  type BroadcastMessageAttachment,
  type BroadcastMessageRecord,
} from './api'
export { useGetBroadcastMessageQuery, useListBroadcastMessagesQuery, useMarkBroadcastMessageRead } from './queries'
