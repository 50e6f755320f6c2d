export {
  getBroadcastMessageActivity,
  getSenderLine,
  type BroadcastMessageAttachment,
  type BroadcastMessageRecord,
} from './api'
export {
  listBroadcastMessagesQueryKey,
  useGetBroadcastMessageQuery,
  useListBroadcastMessagesQuery,
  useMarkBroadcastMessageRead,
} from './queries'
