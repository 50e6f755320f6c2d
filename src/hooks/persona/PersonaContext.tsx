import type { DeviceRecord } from '@habitra/device-kit'
import { useDeepCompareMemo } from '@habitra/hooks'
import { useQuery } from '@tanstack/react-query'
import { createContext, type PropsWithChildren } from 'react'
import { getAutomations } from '../../utils/automations'
import { useUnitInfo } from '../../utils/units'
import { useUnitDevicesQuery } from '../devices'
import { useGetCommunityWifiInfo, useHubQuery } from '../hubs'
import { useUnitAccessQuery } from '../unitAccess'
import { useCurrentUnitListType, useUnitsQuery } from '../units'
import { useRepeatedReads } from '../useRepeatedReads'
import { useTimedOut } from '../useTimedOut'
import { getPersona, type Persona } from './getPersona'

export const PersonaContext = createContext<Persona | undefined>(undefined)

/** Milliseconds that an access record which can't be read may keep the resident from the lock. */
const ACCESS_PATIENCE = 10_000

/** Works out what the current unit has. Everything below draws again only when that changes. */
export function PersonaContextProvider({ children }: PropsWithChildren) {
  const { data: info } = useUnitInfo()
  const { data: units } = useUnitsQuery()
  const { data: access } = useUnitAccessQuery()
  const { data: devices } = useUnitDevicesQuery({ select: toTypes })
  const { data: hub } = useHubQuery(info?.hubId)
  const { data: automations } = useAutomations(info?.unitId)
  const unit = useCurrentUnitListType()
  const communityWifi = useGetCommunityWifiInfo()

  const isAccessLate = useTimedOut(Boolean(info?.unitId) && !access, ACCESS_PATIENCE)
  useRepeatedReads(isAccessLate)

  const persona = getPersona({ units, unit, access, devices, hub, communityWifi, automations, isAccessLate })
  return <PersonaContext value={useDeepCompareMemo(() => persona, [persona])}>{children}</PersonaContext>
}

/** Only the types matter here, so that locking a door redraws nothing. */
const toTypes = (devices: DeviceRecord[]) => devices.map(({ type }) => ({ type }))

const useAutomations = (unitId: number | undefined) =>
  useQuery({
    queryKey: ['persona', 'automations', unitId],
    queryFn: () => getAutomations(unitId),
    enabled: Boolean(unitId),
  })
