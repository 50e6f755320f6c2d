/** One place on the home screen. Each device and camera has its own, every other widget exists once. */
export type DashboardWidget =
  | { category: 'smart_home_devices'; type: 'device' | 'ring_device'; data: { id: number } }
  | { category: 'smart_home_devices'; type: 'home_security' | 'scenes_list' }
  | { category: 'community'; type: 'broadcast_messages' | 'service_requests' | 'rent_pay' | 'packages' | 'amenities' }
  | { category: 'access'; type: 'my_access' | 'access_pass' }

/** What stands on a dashboard once, other than devices and cameras. */
export type SingleWidgetType = Exclude<DashboardWidget, { data: object }>['type']

/** A scene that can be played from the home screen. */
export interface SceneWidget {
  category: 'smart_home_devices'
  type: 'scene'
  data: { id: number }
}

/** How the resident has laid out the home screen of a unit. */
export interface UserPreferences {
  version: number
  /** When the record was last brought to a newer version; edits leave it. */
  last_updated: string
  dashboard: {
    /** Keys of all widgets that were ever placed; none of them is placed automatically again. */
    primaryWidgets: string[]
    scenes: SceneWidget[]
    /** Topmost first. */
    widgets: DashboardWidget[]
  }
}

/** As it may have been stored by any version of the app. */
export interface StoredPreferences {
  version?: number
  last_updated?: string
  dashboard?: Partial<UserPreferences['dashboard']> | null
}

const knownTypes: Record<(DashboardWidget | SceneWidget)['type'], true> = {
  scene: true,
  device: true,
  ring_device: true,
  home_security: true,
  scenes_list: true,
  broadcast_messages: true,
  service_requests: true,
  my_access: true,
  access_pass: true,
  rent_pay: true,
  packages: true,
  amenities: true,
}

/** Others are left out when a layout is read. */
export const widgetTypes = Object.keys(knownTypes)

/** Names a widget among the primary ones, such as "smart_home_devices - device - 42". */
export function getDashboardWidgetKey(widget: DashboardWidget | SceneWidget) {
  const id = 'data' in widget ? widget.data?.id : undefined
  return [widget.category, widget.type, id].filter(Boolean).join(' - ')
}
