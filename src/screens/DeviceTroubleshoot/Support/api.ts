/*
 * Sends a home's support requests: a new ticket, a note on an existing ticket, and feedback. The
 * ticket and its note are separate requests, so the caller has to keep the id from the first reply
 * to address the second. Only the reply to a new ticket is reshaped here.
 */
import { getPhoneSystem } from '@habitra/utils'
import { deviceInfo } from '../../../bridges/deviceInfo'
import { anyAnswer, answerWith, api, apiPath } from '../../../utils/http'
import { toText } from '../../../utils/readableRecords'
import { settings } from '../../../utils/settings'
import type { TicketReply } from './types'

export interface SupportTicket {
  description_type: 'text'
  description: string
  device_id?: number
  preferred_contact_method: 'email'
  phone_os: 'ios' | 'android'
  phone_os_version: string
  tags: string
}

async function createSupportTicket(unitId: number | undefined, ticket: SupportTicket): Promise<TicketReply> {
  // Support has the ticket, even if its number is missing.
  const answer = answerWith<TicketReply>(() => true)
  const reply = await api.post(apiPath`/v2/units/${unitId}/support`, ticket, answer)
  // A falsy text becomes `undefined`, so callers test for one kind of missing id only.
  return { ticket: { id: toText(reply.ticket?.id) || undefined } }
}

/** Adds a note in HTML. */
async function updateSupportTicket(unitId: number | undefined, ticketId: number | string | undefined, note: string) {
  return api.post(apiPath`/v2/units/${unitId}/support/${ticketId}/add-note`, { note }, anyAnswer)
}

export interface FeedbackMessage {
  message: string
  /** From 1 to 5. */
  star_rating: number | null
}

async function sendFeedback(unitId: number | undefined, message: FeedbackMessage) {
  // The message is spread first, so the four fields about the app and phone win over any of the
  // same name.
  const feedback = {
    ...message,
    app_version: settings.appVersion,
    build_number: settings.buildNumber,
    device_platform: getPhoneSystem(),
    device_model: deviceInfo.modelName,
  }
  return api.create(apiPath`/v1/units/${unitId}/feedback`, feedback, anyAnswer)
}

export const supportApi = { createSupportTicket, updateSupportTicket, sendFeedback }
