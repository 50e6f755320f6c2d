import { listOf, readableRecords } from '../readableRecords'
import type { DashboardWidget, SceneWidget, StoredPreferences, UserPreferences } from './types'

type StoredDashboard = NonNullable<StoredPreferences['dashboard']>

/** The step at index n turns version n into version n + 1. Fields that a step doesn't name are dropped. */
const migrations: ((dashboard: StoredDashboard) => StoredDashboard)[] = [
  () => ({}),
  // Version 1 kept copies of whole devices.
  ({ scenes, widgets }) => ({
    scenes,
    widgets: listOf(widgets).map((widget) =>
      widget && 'data' in widget && widget.data ? { ...widget, data: { id: widget.data.id } } : widget,
    ),
  }),
  ({ scenes, widgets }) => ({ scenes, widgets }),
]

export const USER_PREFERENCES_VERSION = migrations.length

/**
 * The record in the version of this app; a newer one keeps its own. Without a record the home screen is empty, and what
 * should be a list and isn't counts as an empty one.
 */
export function migrateUserPreferences(stored: StoredPreferences | null): UserPreferences {
  const { version: sentVersion = 0, dashboard, last_updated, ...others } = stored ?? {}
  const version = Number.isInteger(sentVersion) ? sentVersion : USER_PREFERENCES_VERSION
  const steps = migrations.slice(version)
  const { primaryWidgets, scenes, widgets, ...more } = steps.reduce((old, step) => step(old), dashboard ?? {})
  return {
    ...(steps.length === 0 && others),
    version: Math.max(version, USER_PREFERENCES_VERSION),
    last_updated: steps.length === 0 && last_updated ? last_updated : new Date().toISOString(),
    dashboard: {
      ...more,
      // With the widgets lost, the first ones are placed again: the lock has to be there.
      primaryWidgets: Array.isArray(widgets ?? []) ? listOf(primaryWidgets).filter(isText) : [],
      scenes: readableRecords('dashboard scenes', listOf(scenes), hasId, withNumber),
      widgets: readableRecords(
        'dashboard widgets',
        listOf(widgets),
        (widget) => isText(widget.type) && (!isOfDevice(widget) || hasId(widget)),
        // What only a newer app knows stays as it is.
        (widget) => (isOfDevice(widget) ? withNumber(widget) : widget),
      ),
    },
  }
}

/** Whether the record holds what it should. If not, only the resident's next edit may replace it. */
export function isSound(stored: StoredPreferences | null) {
  const { version = 0, dashboard } = stored ?? {}
  const lists = [dashboard?.primaryWidgets, dashboard?.scenes, dashboard?.widgets]
  return (
    Number.isInteger(version) &&
    typeof (dashboard ?? {}) === 'object' &&
    lists.every((list) => Array.isArray(list ?? []))
  )
}

const isText = (entry: unknown) => typeof entry === 'string'
const isOfDevice = ({ type }: DashboardWidget) => type === 'device' || type === 'ring_device'
const hasId = (entry: DashboardWidget | SceneWidget) => 'data' in entry && Boolean(Number(entry.data?.id))

/** An id may have been stored as text, and would then be found by some and missed by others. */
const withNumber = <Entry extends DashboardWidget | SceneWidget>(entry: Entry): Entry =>
  hasId(entry) && 'data' in entry ? { ...entry, data: { ...entry.data, id: Number(entry.data.id) } } : entry
