import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { hardlyChanging } from '../../../utils/queryClient'
import { useUnitId } from '../../../utils/units'
import { getServiceRequestsMeta } from '../api'
import type { ServiceRequestLocation } from '../records'
import { getAppointmentWindows, getLocationTime, type AppointmentWindows } from './appointmentWindows'

const serviceRequestsLocationKey = (unitId: number | undefined) => ['serviceRequestLocation', unitId] as const

function useServiceRequestsMeta() {
  const unitId = useUnitId()
  return useQuery({
    queryKey: serviceRequestsLocationKey(unitId),
    queryFn: () => getServiceRequestsMeta(unitId),
    enabled: Boolean(unitId),
    ...hardlyChanging,
  })
}

/** What can be offered, as it was worked out last: a form that stays open looks again by `refresh` before it sends. */
export interface ServiceRequestSchedulingPreferences extends AppointmentWindows {
  refresh: () => ServiceRequestSchedulingPreferences
}

function useServiceRequestSchedulingPreferences(location: ServiceRequestLocation | null | undefined) {
  const [now, setNow] = useState(() => Date.now())
  return location && workOut(location, now, setNow)
}

const workOut = (
  location: ServiceRequestLocation,
  now: number,
  setNow: (now: number) => void,
): ServiceRequestSchedulingPreferences => ({
  ...getAppointmentWindows(location, getLocationTime(location.timezone, now)),
  refresh: () => {
    const later = Date.now()
    setNow(later)
    return workOut(location, later, setNow)
  },
})

const noAppointments: ServiceRequestSchedulingPreferences = {
  showAppointmentPreferenceFields: false,
  refresh: () => noAppointments,
}

/** Without a location, or an answer about it, nobody has to wait to report a leak: no appointments are offered then. */
export function useGetServiceRequestsLocation() {
  const { data, failureCount, isError, isPaused, refetch } = useServiceRequestsMeta()
  const preferences = useServiceRequestSchedulingPreferences(data?.location)
  // Also while it is read once more: the form that has come without them stays, with all that was typed.
  const [isLate, setLate] = useState(false)
  if (!isLate && !data && (failureCount > 0 || isError || isPaused)) setLate(true)
  return {
    preferences: preferences ?? (data || isLate ? noAppointments : undefined),
    /** Whether these are the days that the community offers, and not those of a form that couldn't wait for them. */
    isKnown: data !== undefined,
    isMissing: !data && (isError || isPaused),
    refetch,
  }
}
