import { readableRecords } from '../readableRecords'
import type { DashboardWidget, SceneWidget, StoredPreferences, UserPreferences } from './types'

type StoredDashboard = NonNullable<StoredPreferences['dashboard']>

/** The step at index n turns version n into version n + 1. Fields that a step doesn't name are dropped. */
const migrations: ((dashboard: StoredDashboard) => StoredDashboard)[] = [
  () => ({}),
  // Version 1 kept copies of whole devices.
  ({ scenes, widgets }) => ({
    scenes,
    widgets: widgets?.map((widget) =>
      widget && 'data' in widget && widget.data ? { ...widget, data: { id: widget.data.id } } : widget,
    ),
  }),
  ({ scenes, widgets }) => ({ scenes, widgets }),
]

export const USER_PREFERENCES_VERSION = migrations.length

/** The record in the version of this app; a newer one keeps its own. Without a record the home screen is empty. */
export function migrateUserPreferences(stored: StoredPreferences | null): UserPreferences {
  const { version = 0, dashboard, last_updated, ...others } = stored ?? {}
  const steps = migrations.slice(version)
  const { primaryWidgets, scenes, widgets, ...more } = steps.reduce((old, step) => step(old), dashboard ?? {})
  return {
    ...(steps.length === 0 && others),
    version: Math.max(version, USER_PREFERENCES_VERSION),
    last_updated: steps.length === 0 && last_updated ? last_updated : new Date().toISOString(),
    dashboard: {
      ...more,
      primaryWidgets: primaryWidgets ?? [],
      scenes: readableRecords('dashboard scenes', scenes ?? [], hasId).map(withNumber),
      widgets: readableRecords(
        'dashboard widgets',
        widgets ?? [],
        (widget) => !isOfDevice(widget) || hasId(widget),
      ).map(withNumber),
    },
  }
}

const isOfDevice = ({ type }: DashboardWidget) => type === 'device' || type === 'ring_device'
const hasId = (entry: DashboardWidget | SceneWidget) => 'data' in entry && Boolean(Number(entry.data?.id))

/** An id may have been stored as text, and would then be found by some and missed by others. */
const withNumber = <Entry extends DashboardWidget | SceneWidget>(entry: Entry): Entry =>
  hasId(entry) && 'data' in entry ? { ...entry, data: { ...entry.data, id: Number(entry.data.id) } } : entry
