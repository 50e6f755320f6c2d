import type { CommunicationPreferences, CommunicationPreferencesUpdate } from './communicationPreferences'

const mapValues = <Value, Result>(record: Record<string, Value>, change: (value: Value, key: string) => Result) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]))

/** Without a record there is nothing to change. */
export const withUpdate = (
  record: CommunicationPreferences | undefined,
  { push = {}, ...general }: CommunicationPreferencesUpdate,
) =>
  record && {
    ...record,
    ...general,
    push: mapValues(record.push, (category, key) => ({ ...category, enabled: push[key] ?? category.enabled })),
  }

/** The platform wants to hear of all switches or of none. */
export const getWholeUpdate = (
  record: CommunicationPreferences | undefined,
  { push, ...update }: CommunicationPreferencesUpdate,
): CommunicationPreferencesUpdate =>
  push ? { ...update, push: { ...mapValues(record?.push ?? {}, ({ enabled }) => enabled), ...push } } : update
