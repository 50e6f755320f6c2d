/*
 * Ties the dashboard's widgets to the shared list editor, and mounts it only once the layout can
 * be edited. The editor begins with the widgets the home still has, offers the rest by category,
 * and hands each edit to the function listed under its action. Widgets that carry data get their
 * name and picture through the device lookup, the others from a fixed table. Edits stay inside the
 * editor until it saves; then the new list goes out within a full copy of the preferences, and
 * what was added or removed is logged once the save succeeds.
 */
import type { ComponentType } from 'react'
import { View } from 'react-native'
import {
  AccessCodesBadge,
  AmenitiesBadge,
  BroadcastsMessagesBadge,
  HomeSecurityBadge,
  PackagesBadge,
  RentPaymentBadge,
  ScenesBadge,
  ServiceRequestsBadge,
} from '../../components/DashboardWidgets'
import { ringDeviceTitle } from '../../components/RingDeviceCards'
import { customFont } from '../../hooks/branding'
import {
  addWidget,
  isAddedWidget,
  isRemovedWidget,
  moveWidgetDown,
  moveWidgetUp,
  removeWidget,
} from '../../hooks/dashboardWidgets'
import { useGoneDevices } from '../../hooks/devices'
import { useRingDevices } from '../../hooks/ring'
import { useSetUserPreferences, useUserPreferences } from '../../hooks/userPreferences'
import { logEvent } from '../../utils/analytics'
import { customTraceStart } from '../../utils/customTraces'
import { isRingDevice } from '../../utils/ring'
import { common } from '../../utils/strings'
import { getDashboardWidgetKey, type DashboardWidget, type SingleWidgetType } from '../../utils/userPreferences'
import { useFilteredDashboardWidgets } from '../Dashboard'
import { DeviceIcon } from './DeviceIcon'
import { addWidgetEvent, dashboardEditCancelEventData, dashboardEditSaveEventData, removeWidgetEvent } from './events'
import { LayoutPending } from './LayoutPending'
import { ListEditor } from './ListEditor'
import { RingDeviceIcon } from './RingDeviceIcon'
import { localeStrings } from './strings'
import { useGetDevice, useGetDeviceFn } from './useGetDevice'
import { useIsLayoutReady } from './useIsLayoutReady'

/** Chooses the widgets of the dashboard. */
export const ManageDashboard = () => (useIsLayoutReady() ? <ManageDashboardContent /> : <LayoutPending />)

function ManageDashboardContent() {
  // This stored list is only the base for logging changes on save. The editor gets
  // useHeldWidgets() instead, which also holds widgets that can't be listed right now, so they
  // aren't lost when the edited list is written back.
  const { preferredDashboardWidgets: stored = [], allWidgets, onlyListed } = useFilteredDashboardWidgets()
  const getName = useWidgetNames()
  const save = useSave({ stored, allWidgets })
  const { formatString, manage_dashboard_remove_item_label, add_widget } = localeStrings
  return (
    <ListEditor
      stored={useHeldWidgets()}
      onlyListed={onlyListed}
      edit={(action, widget, widgets) => edits[action]({ widget, widgets })}
      getSections={(isMissing) => getSections(allWidgets, isMissing)}
      getKey={getDashboardWidgetKey}
      describe={(widget) => ({ name: getName(widget), picture: <WidgetPicture widget={widget} /> })}
      title={localeStrings.active_widgets}
      moreTitle={localeStrings.more_widgets}
      titleStyle={{ fontSize: 16, fontFamily: customFont('Rubik', '600') }}
      saveLabel={common.localeStrings.save}
      traces={{ add: 'ManageDashboard - Add Widget', remove: 'ManageDashboard - Remove Widget' }}
      getAddLabel={(name) => formatString(add_widget, name)}
      getRemoveLabel={(name) => formatString(manage_dashboard_remove_item_label, name)}
      getOfferLabel={(name) => name}
      picturePresses
      onSave={save}
      onCancel={() => logEvent(dashboardEditCancelEventData)}
    />
  )
}

/** What is chosen, without the devices and cameras that have left the home. */
function useHeldWidgets() {
  // Runs with an empty list until the preferences are there.
  const { data: widgets = [] } = useUserPreferences({ select: ({ dashboard }) => dashboard.widgets })
  const { data: cameras } = useRingDevices()
  // Only widgets of type 'device' pass an id on: a device 5, a scenes list and a camera 7 give
  // [5]. Cameras are checked against their own list below, since their ids can coincide with those
  // of devices.
  const { gone } = useGoneDevices(widgets.flatMap((widget) => (widget.type === 'device' ? widget.data.id : [])))
  return widgets.filter((widget) => {
    // A device goes only when it is positively known to be gone; one that merely hasn't been found
    // keeps its place.
    if (widget.type === 'device') return !gone.includes(widget.data.id)
    // Other widgets stay. A camera also stays while the list of cameras is undefined, but once
    // that list is there, even empty, a camera that isn't in it is dropped.
    return widget.type !== 'ring_device' || !cameras || cameras.some(({ id }) => id === widget.data.id)
  })
}

/**
 * The keys are the action names that a row reports, so the editor's action picks its function
 * directly.
 */
const edits = { add: addWidget, remove: removeWidget, up: moveWidgetUp, down: moveWidgetDown }

/**
 * Sorts the widgets that aren't chosen yet under the headings of their categories.
 */
function getSections(allWidgets: DashboardWidget[], isMissing: (widget: DashboardWidget) => boolean) {
  const { smart_home, access, community } = common.localeStrings
  // The Record type asks for a title for each category, so a new category doesn't compile until it
  // has one. Note that smart_home_devices is shown under the text smart_home.
  const titles: Record<DashboardWidget['category'], string> = { smart_home_devices: smart_home, access, community }
  // The sections keep the order of the keys above. Categories with nothing left to add are
  // filtered out, so no heading stands over an empty list.
  return Object.entries(titles)
    .map(([category, title]) => ({
      title,
      entries: allWidgets.filter((widget) => widget.category === category && isMissing(widget)),
    }))
    .filter(({ entries }) => entries.length > 0)
}

/** The badge and the common text with which each is listed. */
const looks: Record<SingleWidgetType, { Badge: ComponentType; name: keyof typeof common.english }> = {
  scenes_list: { Badge: ScenesBadge, name: 'scenes' },
  home_security: { Badge: HomeSecurityBadge, name: 'home_security' },
  my_access: { Badge: AccessCodesBadge, name: 'access_codes' },
  access_pass: { Badge: AccessCodesBadge, name: 'access_pass' },
  broadcast_messages: { Badge: BroadcastsMessagesBadge, name: 'broadcast_messages' },
  service_requests: { Badge: ServiceRequestsBadge, name: 'service_requests' },
  rent_pay: { Badge: RentPaymentBadge, name: 'rent_payment' },
  packages: { Badge: PackagesBadge, name: 'packages' },
  amenities: { Badge: AmenitiesBadge, name: 'amenities' },
}

/** A device keeps its place while it isn't known yet, under the name of its kind. */
function useWidgetNames() {
  // The hook runs once here and the returned function does the lookups, so names can be asked for
  // inside loops and callbacks.
  const getDevice = useGetDeviceFn()
  return (widget: DashboardWidget) => {
    // Widgets without data exist once each and take their name from the table by type.
    if (!('data' in widget)) return common.localeStrings[looks[widget.type].name]
    const device = getDevice(widget.data.id, widget.type)
    // With || an empty title falls back to the common word as well, not just a missing one.
    if (isRingDevice(device)) return ringDeviceTitle(device) || localeStrings.camera
    // Also reached when nothing was found: a widget of type 'device' then reads "Device", a camera
    // "Camera".
    return device?.name || localeStrings[widget.type === 'device' ? 'device' : 'camera']
  }
}

function WidgetPicture({ widget }: { widget: DashboardWidget }) {
  // The device lookup is a hook and can't be called in one branch only, so it has a component of
  // its own.
  if ('data' in widget) return <WidgetDeviceIcon id={widget.data.id} type={widget.type} />
  const { Badge } = looks[widget.type]
  return (
    <View style={{ transform: [{ scale: 0.83 }] }}>
      <Badge />
    </View>
  )
}

/**
 * Draws an icon even while the device isn't found: the type becomes an empty text and the other
 * values stay undefined.
 */
function WidgetDeviceIcon({ id, type }: { id: number; type: 'device' | 'ring_device' }) {
  const device = useGetDevice(id, type)
  if (isRingDevice(device)) return <RingDeviceIcon device={device} />
  return <DeviceIcon attributes={device?.attributes} deviceType={device?.type ?? ''} isOnline={device?.online} />
}

/** The dashboard shows the new list at once; whether it has been saved is known later. */
function useSave({ stored, allWidgets }: Record<'stored' | 'allWidgets', DashboardWidget[]>) {
  // The whole preferences are needed here, not just the widgets, because the save sends them all
  // back.
  const { data: preferences } = useUserPreferences()
  const { mutateAsync: setPreferences } = useSetUserPreferences()
  const getDevice = useGetDeviceFn()

  // Runs after the save has succeeded. The stored list is the one from the render that this save
  // function came from, so the new list isn't compared with itself, although the dashboard already
  // shows it.
  const logChanges = (widgets: DashboardWidget[]) => {
    logEvent(dashboardEditSaveEventData)
    // Goes through all widgets on offer rather than the new list, as a removed widget is no longer
    // in the new one.
    for (const widget of allWidgets) {
      const versions = { currentWidgets: stored, updatedWidgets: widgets, widget }
      // Undefined for widgets without data and for devices that aren't found; the event then uses
      // the widget's type.
      const deviceType = 'data' in widget ? getDevice(widget.data.id, widget.type)?.type : undefined
      if (isAddedWidget(versions)) addWidgetEvent(widget.type, deviceType)
      if (isRemovedWidget(versions)) removeWidgetEvent(widget.type, deviceType)
    }
  }
  return (widgets: DashboardWidget[]) => {
    // Without preferences there is nothing to merge the widgets into, and nothing is sent.
    if (!preferences) return
    void customTraceStart('ManageDashboard - SavePreferences')
    // Both levels are copied, so the other preferences and the dashboard's other parts, such as
    // its scenes, go back unchanged. The promise isn't awaited; the second handler keeps a failed
    // save from becoming an unhandled rejection, and no changes are logged for it.
    setPreferences({
      preferences: { ...preferences, dashboard: { ...preferences.dashboard, widgets } },
      onSuccessMessage: common.localeStrings.preferences_saved,
    }).then(
      () => logChanges(widgets),
      () => undefined, // The mutation has told the resident.
    )
  }
}
