import { crashReporting } from '../../bridges/crashReporting'
import { answerWith, api, apiPath } from '../http'
import { readableRecord } from '../readableRecords'
import { validateUserPreference } from './schemas'
import { widgetTypes, type StoredPreferences, type UserPreferences } from './types'

interface Reply {
  preferences?: StoredPreferences | null
}

const pathOf = (unitId: number) => apiPath`/v2/units/${unitId}/resident-preferences`

/** Null when the platform has none for this resident and unit. */
const getUserPreferences = async (unitId: number) => withKnownWidgets(await getWholeUserPreferences(unitId))

/** The same with the widgets that only a newer app knows, which a save leaves alone. */
async function getWholeUserPreferences(unitId: number) {
  const { preferences } = readableRecord('preferences', await api.get<Reply>(pathOf(unitId)))
  return checked('get', preferences)
}

async function setUserPreferences(unitId: number, preferences: UserPreferences) {
  const reply = await api.patch(pathOf(unitId), { preferences }, answerWith<Reply>(isStored))
  return checked('set', reply.preferences)
}

const isStored = ({ preferences }: Reply) => typeof preferences === 'object' && preferences !== null

export const residentPreferencesApi = { getUserPreferences, getWholeUserPreferences, setUserPreferences }

/** A newer app may have placed widgets that this one doesn't know. */
export function withKnownWidgets<Stored extends StoredPreferences | null>(preferences: Stored): Stored {
  const dashboard = preferences?.dashboard
  if (!preferences || !Array.isArray(dashboard?.widgets)) return preferences
  const widgets = dashboard.widgets.filter((widget) => widgetTypes.includes(widget?.type))
  return { ...preferences, dashboard: { ...dashboard, widgets } }
}

/** An invalid record is reported to the developers, but used all the same. */
function checked(operation: 'get' | 'set', preferences: StoredPreferences | null | undefined) {
  if (!preferences || Object.keys(preferences).length === 0) return null
  try {
    validateUserPreference(withKnownWidgets(preferences))
  } catch (error) {
    console.error(`${operation} user preference schema v${preferences.version} endpoint returned invalid data`, error)
    crashReporting.captureException(error, {
      [`User ${operation} Preferences`]: JSON.stringify(preferences, null, 2),
    })
  }
  return preferences
}
