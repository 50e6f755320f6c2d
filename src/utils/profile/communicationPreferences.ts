import { api } from '../http'
import { readableRecords } from '../readableRecords'

interface PushPreference {
  title: string
  description: string
  enabled: boolean
}

export interface CommunicationPreferences {
  /** How calls of the building's intercom reach the resident: "video", "voice" or "none". */
  intercom_communication_type?: string
  /** By key, in the order in which the switches stand. */
  push: Record<string, PushPreference>
}

export interface CommunicationPreferencesUpdate {
  intercom_communication_type?: string
  push?: Record<string, boolean>
}

type SentPreference = PushPreference & { preference: string }

interface PreferencesReply {
  intercom_communication_type?: string
  push_preferences?: SentPreference[]
}

const path = '/v2/communication-preferences'

export async function getCommunicationPreferences(): Promise<CommunicationPreferences> {
  const data = await api.get<PreferencesReply>(path)
  const isReadable = ({ preference, title }: SentPreference) => Boolean(preference && title)
  const push = readableRecords('push preferences', data.push_preferences ?? [], isReadable, 'preference').map(
    ({ preference, title, description, enabled }) => [preference, { title, description, enabled }] as const,
  )
  return { intercom_communication_type: data.intercom_communication_type, push: Object.fromEntries(push) }
}

export async function updateCommunicationPreferences({
  intercom_communication_type,
  push = {},
}: CommunicationPreferencesUpdate) {
  const push_preferences = Object.entries(push).map(([preference, enabled]) => ({ preference, enabled }))
  await api.patch(path, { intercom_communication_type, push_preferences })
}
