import type { DeviceRecord } from '@habitra/device-kit'
import { isEqual } from '@habitra/utils'
import { useEffect, useRef, useState } from 'react'
import { getDashboardDeviceWidget } from '../../../hooks/dashboardWidgets'
import { useUnitDevicesQuery } from '../../../hooks/devices'
import { useProfileQuery } from '../../../hooks/profile'
import { useTimedOut } from '../../../hooks/useTimedOut'
import { useIsLayoutKnown, useSetUserPreferences, useUserPreferences } from '../../../hooks/userPreferences'
import {
  getDashboardWidgetKey,
  migrateUserPreferences,
  singleWidgets,
  type DashboardWidget,
  type SingleWidgetType,
  type UserPreferences,
} from '../../../utils/userPreferences'
import type { HomeScreenData, HomeScreenStatus } from './useHomeScreenData'
import { useOffer, type Offer } from './useOffer'

interface UnitContents {
  status: HomeScreenStatus
  /** What is missing isn't offered. */
  offer: Partial<Offer>
  /** Of the locks and thermostats, in display order. */
  deviceIds: number[]
}

/** Which widgets come by themselves: above or below those that are there, in this order. */
const places: Record<SingleWidgetType, 'above' | 'below' | undefined> = {
  rent_pay: 'above',
  scenes_list: 'below',
  broadcast_messages: 'below',
  service_requests: 'below',
  my_access: 'below',
  access_pass: 'below',
  home_security: undefined,
  packages: undefined,
  amenities: undefined,
}

const getOffered = (offer: Partial<Offer>, place: 'above' | 'below') =>
  (Object.keys(places) as SingleWidgetType[])
    .filter((type) => places[type] === place && offer[type])
    .map((type) => singleWidgets[type])

/**
 * The layout with what the unit has got since it was last looked at, undefined when nothing is new. Each widget is
 * placed once: what the resident has taken off the dashboard stays off.
 */
export function addPrimaryWidgets(
  preferences: UserPreferences | undefined,
  { status, offer, deviceIds }: UnitContents,
): UserPreferences | undefined {
  const first = getOffered(offer, 'above')
  const others = [...getOffered(offer, 'below'), ...deviceIds.map(getDashboardDeviceWidget)]
  // A new resident may have to connect the hub first, and shouldn't stand before an empty home until then.
  const canPlace = status === 'ready' || status === 'offline'
  if (!preferences || !canPlace || first.length + others.length === 0) return undefined

  const { primaryWidgets, widgets } = preferences.dashboard
  const known = new Set([...primaryWidgets, ...widgets.map(getDashboardWidgetKey)])
  const isNew = (widget: DashboardWidget) => !known.has(getDashboardWidgetKey(widget))
  const placed = [...first.filter(isNew), ...widgets, ...others.filter(isNew)]
  const keys = [...new Set([...known, ...[...first, ...others].map(getDashboardWidgetKey)])]
  if (keys.length === new Set(primaryWidgets).size) return undefined
  return { ...preferences, dashboard: { ...preferences.dashboard, primaryWidgets: keys, widgets: placed } }
}

/**
 * Keeps the dashboard complete while it is open, and returns it. Until the platform has told the resident's layout, what
 * is placed here is only drawn: sent, it would replace that layout. `unitId` is undefined until the unit's own record was
 * read.
 */
export function usePrimaryWidgets(
  { isSettled, status, scenes }: Pick<HomeScreenData, 'isSettled' | 'status' | 'scenes'>,
  unitId: number | undefined,
) {
  const { preferences, isKnown } = useLayout()
  // Layouts are stored for a resident, who has to be known, and in the order that all of the first widgets give.
  const canSubmit = Boolean(useProfileQuery().data) && isKnown && isSettled
  const { data: deviceIds = [] } = useUnitDevicesQuery({ select: getClimateAndLockIds })
  const offer = { ...useOffer(), scenes_list: Boolean(scenes?.length) }
  const { mutate: submit } = useSetUserPreferences()
  const complete = addPrimaryWidgets(preferences, { status, offer, deviceIds })

  /** A platform that refuses a layout would otherwise be sent it again after every read. */
  const submitted = useRef<UserPreferences['dashboard']>(undefined)
  useEffect(() => {
    if (!unitId || !canSubmit || !complete || isEqual(complete.dashboard, submitted.current)) return
    submitted.current = complete.dashboard
    submit({ preferences: complete, onErrorMessage: '' })
  }, [unitId, canSubmit, complete, submit])
  return complete ?? preferences
}

/** Milliseconds after which the lock is shown without knowing its place. */
const PATIENCE = 10_000

const emptyLayout = migrateUserPreferences(null)

/** An empty one stands in for a layout that can't be read, or not soon. */
function useLayout() {
  const isKnown = useIsLayoutKnown()
  const { data, isFetched, failureCount } = useUserPreferences()
  // A home that opened without the profile has waited long enough: the layout's read waits for the profile, too.
  const hasProfile = Boolean(useProfileQuery().data)
  const [patience] = useState(hasProfile ? PATIENCE : 0)
  const isLate = useTimedOut(!data, patience)
  if (data) return { preferences: data, isKnown }
  return { preferences: isFetched || failureCount > 0 || isLate ? emptyLayout : undefined, isKnown: false }
}

const getClimateAndLockIds = (devices: DeviceRecord[]) =>
  devices.filter(({ type }) => type === 'thermostat' || type === 'entry_control').map(({ id }) => id)
