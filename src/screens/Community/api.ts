import type { PaginatedResponse } from '@habitra/hooks'
import { wait } from '@habitra/utils'
import {
  getCommunityActivity,
  type CommunityActivityEntry,
  type CommunityActivityRequest,
} from '../../utils/communityActivity'
import { api, apiPath } from '../../utils/http'
import { getLocalizedText, type LocalizedNames } from '../../utils/localizedText'
import { listOf, readablePage, readableRecord, readableRecords, toText } from '../../utils/readableRecords'
import { localeStrings } from './strings'

export interface BroadcastMessageAttachment {
  id: string
  name: string
  /** Bytes. */
  size?: number
  content_type?: string
  url: string
  /** "attachment" for a file; anything else is a link. */
  type: string
}

/** A message of the community's staff to its residents. */
export interface BroadcastMessageRecord {
  message_id: string
  subject: LocalizedNames
  /** Markdown. */
  body: LocalizedNames
  sent_by: { display_name: string; title: string | null }
  sent_at: string
  attachments?: BroadcastMessageAttachment[]
}

/** Who has sent it, and as what. */
export const getSenderLine = ({ sent_by: { display_name, title } }: Pick<BroadcastMessageRecord, 'sent_by'>) =>
  [display_name, title].filter(Boolean).join(' · ')

export async function listBroadcastMessages({
  unitId,
  ...params
}: {
  unitId: number | undefined
  page: number
  limit: number
}): Promise<PaginatedResponse<BroadcastMessageRecord>> {
  const data = await api.get<PaginatedResponse<BroadcastMessageRecord>>(
    apiPath`/v2/units/${unitId}/broadcast-messages`,
    { params },
  )
  return readablePage('broadcast messages', data, params.page, isReadable, withReadableMembers)
}

/** A heading alone can say it all, as can a text. */
const isReadable = ({ message_id, subject, body }: Partial<BroadcastMessageRecord>) =>
  Boolean(message_id) && [subject, body].some(isText)

const isText = (text: LocalizedNames | undefined) => typeof (text?.en ?? text?.es) === 'string'

/** With those attachments that can be opened. Whoever has sent it, it is for the residents. */
const withReadableMembers = (message: BroadcastMessageRecord): BroadcastMessageRecord => ({
  ...message,
  subject: isText(message.subject) ? message.subject : { en: '' },
  body: isText(message.body) ? message.body : { en: '' },
  sent_by: {
    display_name: toText(message.sent_by?.display_name) ?? '',
    title: toText(message.sent_by?.title) ?? null,
  },
  attachments: listOf(message.attachments)
    .filter((attachment) => attachment?.url && typeof attachment.url === 'string')
    .map((attachment) => ({ ...attachment, name: toText(attachment.name) || attachment.url })),
})

export interface OneBroadcastMessage {
  unitId: number | undefined
  broadcastMessageId: string | undefined
}

/** Waits a second: opening a message marks it read, and the platform should know of that first. */
export async function getBroadcastMessage({ unitId, broadcastMessageId }: OneBroadcastMessage) {
  await wait(1000)
  const message = await api.get<BroadcastMessageRecord>(
    apiPath`/v2/units/${unitId}/broadcast-messages/${broadcastMessageId}`,
  )
  return withReadableMembers(readableRecord('broadcast message', message, isReadable))
}

interface BroadcastActivityRecord extends Pick<BroadcastMessageRecord, 'message_id' | 'subject' | 'sent_at'> {
  id: string
  sent_by: { display_name: string }
}

export const getBroadcastMessageActivity = (request: CommunityActivityRequest) =>
  getCommunityActivity<BroadcastActivityRecord>(
    'broadcast message',
    request,
    (records) =>
      readableRecords(
        'broadcast activity',
        records,
        ({ subject, sent_by }) => Boolean((subject?.en || subject?.es) && sent_by?.display_name),
        transformBroadcastMessageActivityRecord,
      ),
    'broadcast-message',
  )

export const transformBroadcastMessageActivityRecord = (record: BroadcastActivityRecord): CommunityActivityEntry => ({
  time: record.sent_at,
  type: 'message-sent',
  description: localeStrings.formatString(
    localeStrings.broadcast_new_message,
    record.sent_by.display_name,
    getLocalizedText(record.subject),
  ),
  subject: 'Broadcast',
  id: record.id,
  message_id: record.message_id,
})
