/** One place on the home screen. Each device and camera has its own, every other widget exists once. */
export type DashboardWidget =
  | { category: 'smart_home_devices'; type: 'device' | 'ring_device'; data: { id: number } }
  | { category: 'smart_home_devices'; type: 'home_security' | 'scenes_list' }
  | { category: 'community'; type: 'broadcast_messages' | 'service_requests' | 'rent_pay' | 'packages' | 'amenities' }
  | { category: 'access'; type: 'my_access' | 'access_pass' }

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

export const widgetTypes = [
  'scene',
  'device',
  'ring_device',
  'home_security',
  'scenes_list',
  'broadcast_messages',
  'service_requests',
  'my_access',
  'access_pass',
  'rent_pay',
  'packages',
  'amenities',
]

/** Names a widget among the primary ones, such as "smart_home_devices - device - 42". */
export function getDashboardWidgetKey(widget: DashboardWidget | SceneWidget) {
  const id = 'data' in widget ? widget.data?.id : undefined
  return [widget.category, widget.type, id].filter(Boolean).join(' - ')
}
