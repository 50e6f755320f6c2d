import { useQueryClient } from '@tanstack/react-query'
import { crashReporting } from '../../bridges/crashReporting'
import { useErrorBanner } from '../../utils/banners'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import type { DashboardWidget, UserPreferences } from '../../utils/userPreferences'
import { getUserPreferenceQueryKey, useUpdateWidgetsMutation, useUserPreferences } from '../userPreferences'
import { addWidget, hasWidget, removeWidget } from './operations'

/** Puts single widgets on the dashboard and takes them off it. A banner tells how it went; `onDone` is for a success. */
export function useUpdateWidgets() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const { data: preferences } = useUserPreferences()
  const { mutateAsync } = useUpdateWidgetsMutation()
  const { showError } = useErrorBanner('dashboard')

  const update = (updateType: 'add' | 'remove', widget: DashboardWidget, onDone?: () => void) => {
    // From the cache, not from the last drawing: another edit may have come since.
    const current = client.getQueryData<UserPreferences>(getUserPreferenceQueryKey(unitId))
    if (!current) {
      crashReporting.captureMessage(`currentPreferences is not defined in ${updateType} from useUpdateWidgets`)
      const { failed_to_add, failed_to_remove } = common.localeStrings
      showError(updateType === 'add' ? failed_to_add : failed_to_remove)
      return
    }
    const change = updateType === 'add' ? addWidget : removeWidget
    const widgets = change({ widget, widgets: current.dashboard.widgets })
    mutateAsync({ preferences: { ...current, dashboard: { ...current.dashboard, widgets } }, updateType }).then(
      onDone,
      () => undefined, // The mutation has told the resident.
    )
  }

  return {
    add: (widget: DashboardWidget, onDone?: () => void) => update('add', widget, onDone),
    remove: (widget: DashboardWidget, onDone?: () => void) => update('remove', widget, onDone),
    hasWidget: (widget: DashboardWidget) => hasWidget({ widget, widgets: preferences?.dashboard.widgets ?? [] }),
  }
}
