import { anyAnswer, api, type ReadOptions } from '../../utils/http'
import { readableRecords, toText } from '../../utils/readableRecords'

interface PushPreference {
  title: string
  description: string
  enabled: boolean
}

interface GeneralPreferences {
  /** How calls of the building's intercom reach the resident: "video", "voice" or "none". */
  intercom_communication_type?: string
}

export interface CommunicationPreferences extends GeneralPreferences {
  /** By key, in the order in which the switches stand. */
  push: Record<string, PushPreference>
}

export interface CommunicationPreferencesUpdate extends GeneralPreferences {
  push?: Record<string, boolean>
}

type SentPreference = PushPreference & { preference: string }

interface PreferencesReply extends GeneralPreferences {
  push_preferences?: SentPreference[] | null
}

const path = '/v2/communication-preferences'

export async function getCommunicationPreferences(options?: ReadOptions): Promise<CommunicationPreferences> {
  const { push_preferences, ...general } = await api.get<PreferencesReply>(path, options)
  // A save sends all of them back: one that is neither on nor off would have it refused.
  const isReadable = ({ preference, title, enabled }: SentPreference) =>
    Boolean(preference && title) && ['true', 'false'].includes(toText(enabled) ?? '')
  const push = readableRecords(
    'push preferences',
    push_preferences ?? [],
    isReadable,
    ({ preference, title, description, enabled }) =>
      [preference, { title, description, enabled: toText(enabled) === 'true' }] as const,
  )
  return { ...general, push: Object.fromEntries(push) }
}

export async function updateCommunicationPreferences({ push = {}, ...general }: CommunicationPreferencesUpdate) {
  const push_preferences = Object.entries(push).map(([preference, enabled]) => ({ preference, enabled }))
  await api.patch(path, { ...general, push_preferences }, anyAnswer)
}
