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
import { getPersona, type Persona } from './getPersona'

export const PersonaContext = createContext<Persona | undefined>(undefined)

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

  const persona = getPersona({ units, unit, access, devices, hub, communityWifi, automations })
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
