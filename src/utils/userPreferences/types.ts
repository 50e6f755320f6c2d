/** What stands on a dashboard once, other than devices and cameras. */
export const singleWidgets = {
  home_security: { category: 'smart_home_devices', type: 'home_security' },
  scenes_list: { category: 'smart_home_devices', type: 'scenes_list' },
  broadcast_messages: { category: 'community', type: 'broadcast_messages' },
  service_requests: { category: 'community', type: 'service_requests' },
  my_access: { category: 'access', type: 'my_access' },
  access_pass: { category: 'access', type: 'access_pass' },
  rent_pay: { category: 'community', type: 'rent_pay' },
  packages: { category: 'community', type: 'packages' },
  amenities: { category: 'community', type: 'amenities' },
} as const
export type SingleWidgetType = keyof typeof singleWidgets

const deviceWidgetTypes = ['device', 'ring_device'] as const

/** One place on the home screen. Each device and camera has its own. */
export type DashboardWidget =
  | { category: 'smart_home_devices'; type: (typeof deviceWidgetTypes)[number]; data: { id: number } }
  | (typeof singleWidgets)[SingleWidgetType]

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

/** Others are left out when a layout is read. */
export const widgetTypes: string[] = ['scene', ...deviceWidgetTypes, ...Object.keys(singleWidgets)]

/** Names a widget among the primary ones, such as "smart_home_devices - device - 42". */
export function getDashboardWidgetKey(widget: DashboardWidget | SceneWidget) {
  const id = 'data' in widget ? widget.data?.id : undefined
  return [widget.category, widget.type, id].filter(Boolean).join(' - ')
}
